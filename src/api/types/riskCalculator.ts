export type * from '@/common/records/riskCalculator';
