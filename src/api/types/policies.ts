export type * from '@/common/records/policies';
