import type { CreditScoreReport } from '../../src/api/types/creditScore';

export interface CreditScoreState {
  creditReport: CreditScoreReport | null;
}

export const creditScore = (): CreditScoreState => ({ creditReport: null });
