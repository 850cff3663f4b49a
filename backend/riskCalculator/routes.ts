import type { PincodePlace } from '../../src/api/types/profile';
import type { CalculationRequest, CalculatorReport, Occupation } from '../../src/api/types/riskCalculator';
import { get, post } from '../http';
import { placeAt } from '../profile/routes';
import { occupationList } from './occupations';
import { riskReportOf } from './rules';

export const riskCalculator = [
  post<CalculatorReport, CalculationRequest>('/policy/vantiro/calculator/calculate', ({ account, query, body }) => {
    const report = riskReportOf(account, body);
    // A user who skips the questions gets a report without a risk level, and it isn't saved.
    if (query.nivoraSkip === 'true') return { ...report, riskLevel: undefined };
    account.riskReport = report;
    if (query.onBoardingFlow === 'true') account.onboarding.riskReport = report;
    return report;
  }),

  get<CalculatorReport | null>('/policy/vantiro/calculator/getLastReport', ({ account }) => account.riskReport),
  get<boolean>('/policy/vantiro/calculator/lastReportExists', ({ account }) => account.riskReport !== null),
  get<Occupation[]>('/catalog/vantiro/getCalculatorOccupations', () => occupationList),

  // The app tests the message, which is "Success" for a code that is known.
  get<PincodePlace>('/catalog/vantiro/pincode/getPincodeDetails', ({ query }) => placeAt(query.pincode!), {
    query: ['pincode'],
  }),
];
