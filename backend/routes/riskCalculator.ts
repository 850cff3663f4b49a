import type { PincodePlace } from '../../src/api/types/profile';
import type { CalculationRequest, CalculatorReport, Occupation } from '../../src/api/types/riskCalculator';
import { placeOf } from '../catalogues/pincodes';
import { get, post, Refusal } from '../http';
import { riskReportOf } from '../rules/risk';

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
    account.riskReport = report;
    if (query.onBoardingFlow === 'true') account.onboarding.riskReport = report;
    return report;
  }),

  get<CalculatorReport | null>('/policy/vantiro/calculator/getLastReport', ({ account }) => account.riskReport),
  get<boolean>('/policy/vantiro/calculator/lastReportExists', ({ account }) => account.riskReport !== null),
  get<Occupation[]>('/catalog/vantiro/getCalculatorOccupations', () => occupations),

  // The app tests the message, which is "Success" for a code that is known.
  get<PincodePlace>(
    '/catalog/vantiro/pincode/getPincodeDetails',
    ({ query }) => {
      const place = placeOf(query.pincode);
      if (!place) throw new Refusal(400, 'We do not know this PIN code.');
      return place;
    },
    { query: ['pincode'] },
  ),
];
