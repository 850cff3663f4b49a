import { at } from '../address';
import { get, post } from '../endpointClients';
import type { PincodePlace } from '../types/profile';
import type { CalculationRequest, CalculatorReport, Occupation } from '../types/riskCalculator';

/** The body's message is "Success" for a pin code that is known. */
export const getAddressDetails = (pincode: string | number) =>
  get<PincodePlace>('calcultaorClient', at`/pincode/getPincodeDetails?pincode=${pincode}`);

export const getOccupationsDetails = () => get<Occupation[]>('calcultaorClient', 'getCalculatorOccupations');

export const callcalculateCulculatorDetails = (request: CalculationRequest) =>
  post<CalculatorReport>('dashboardClient', 'calculator/calculate', request);

export const getVantiroReport = () => get<CalculatorReport | null>('fetchVantiroReport', '/calculator/getLastReport');

export const calculatorLastReport = () => get<boolean>('fetchLastReport', '/lastReportExists');
