export type * from '@/common/records/creditCards';
