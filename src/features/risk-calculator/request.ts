import type { CalculationRequest, Health } from '@/common/records/riskCalculator';
import type { RootState } from '@/store';
import { bands } from './family';

/** The body of the calculation's request. */
export function requestOf(answers: RootState['uploadCalculator'], assetValue: number): CalculationRequest {
  const { age, occupationId, annualIncome, monthlyEmi, monthlyExpenditure } = answers;
  const { selfDetails, familyDetails, pincode, houseType, houseValue } = answers;

  const all = (relation: string): Health[] | undefined =>
    familyDetails?.filter((member) => member.relation === relation).map(({ healthStatus }) => ({ healthStatus }));
  const first = (relation: string) => all(relation)?.[0];

  return {
    personalDetails: { age, occupationId, annualIncome, monthlyEmi, monthlyExpenditure },
    familyDetails: {
      self: { healthStatus: bands[selfDetails ?? 2].status },
      spouse: first('Spouse'),
      father: first('Father'),
      mother: first('Mother'),
      fatherInLaw: first('Father in-law'),
      motherInLaw: first('Mother in-law'),
      daughter: all('Daughter'),
      son: all('Son'),
    },
    houseDetails: { pincode, houseType: houseType === 'Owned' ? 'OWNED' : 'RENTED', houseValue, assetValue },
  };
}
