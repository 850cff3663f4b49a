export type * from '@/common/records/payments';
