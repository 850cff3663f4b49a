export type * from '@/common/records/accessKey';
