export type * from '@/common/records/values';
