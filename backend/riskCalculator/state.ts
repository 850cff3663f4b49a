/*
 * Keeps an account's last saved risk report, null until there is one.
 */
import type { CalculatorReport } from '../../src/api/types/riskCalculator';

export interface RiskCalculatorState {
  riskReport: CalculatorReport | null;
}

export const riskCalculator = (): RiskCalculatorState => ({ riskReport: null });
