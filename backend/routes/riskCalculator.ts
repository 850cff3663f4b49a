/*
 * Calculates a risk report from the user's answers and gives out the last one that was kept, along
 * with the occupations and PIN code places to choose from. A calculation leaves its report on the
 * account, and the two reading endpoints answer from there, with null and false as long as none
 * was kept.
 */
import type { PincodePlace } from '../../src/api/types/profile';
import type { CalculationRequest, CalculatorReport, Occupation } from '../../src/api/types/riskCalculator';
import { get, post } from '../http';
import { riskReportOf } from '../rules/risk';
import { placeAt } from './profile';

const occupations: Occupation[] = [
  { id: 1, occupationType: 'Salaried', description: ['Private company', 'Government', 'Defence'] },
  { id: 2, occupationType: 'Self-employed', description: ['Business owner', 'Professional', 'Freelancer'] },
  { id: 3, occupationType: 'Homemaker', description: ['No income of one’s own'] },
  { id: 4, occupationType: 'Retired', description: ['Pension or savings'] },
  { id: 5, occupationType: 'Student', description: ['School, college or training'] },
];

export const riskCalculator = [
  post<CalculatorReport, CalculationRequest>('/policy/vantiro/calculator/calculate', ({ account, query, body }) => {
    const report = riskReportOf(account, body);
    // Whoever skips the questions gets a report about nobody, which is not kept.
    if (query.nivoraSkip === 'true') return report;
    // Replaces the previous report, so only the latest can be read back.
    account.riskReport = report;
    // The copy under `onboarding` goes out with the answer of `resumeJourneyDetails`, which
    // spreads that object. A later calculation outside the sign-up leaves it unchanged.
    if (query.onBoardingFlow === 'true') account.onboarding.riskReport = report;
    return report;
  }),

  get<CalculatorReport | null>('/policy/vantiro/calculator/getLastReport', ({ account }) => account.riskReport),
  get<boolean>('/policy/vantiro/calculator/lastReportExists', ({ account }) => account.riskReport !== null),
  get<Occupation[]>('/catalog/vantiro/getCalculatorOccupations', () => occupations),

  // The app tests the message, which is "Success" for a code that is known.
  get<PincodePlace>('/catalog/vantiro/pincode/getPincodeDetails', ({ query }) => placeAt(query.pincode), {
    query: ['pincode'],
  }),
];
