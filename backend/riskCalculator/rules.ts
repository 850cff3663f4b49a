// Compares the cover that a person needs with the cover of their active policies.
import type { CalculationRequest, CalculatorReport } from '../../src/api/types/riskCalculator';
import { isActive, policiesOf } from '../policies/rules';
import type { Account } from '../state';
import { coverOf, levelOf } from './covers';

const lakh = 100_000;
/** The compulsory accident cover of an owner who drives. */
const OWN_ACCIDENT = 15 * lakh;
/**
 * Subcategories whose active policies count as insuring a vehicle.
 */
const MOTOR = [11, 12, 13];
/**
 * Rounds up to the next multiple of 5 lakh: 12 lakh becomes 15 lakh, while 0 and exact multiples
 * stay as they are.
 */
const rounded = (amount: number) => Math.ceil(amount / (5 * lakh)) * 5 * lakh;

/** Fewer answers are given while signing up; a missing one counts as 0. */
type Answers = { [Group in keyof CalculationRequest]?: Partial<CalculationRequest[Group]> | null };

export function riskReportOf(
  account: Account,
  { personalDetails, familyDetails, houseDetails }: Answers,
): CalculatorReport {
  const { age = 35, annualIncome = 0, monthlyEmi = 0, monthlyExpenditure = 0 } = personalDetails ?? {};
  const { houseType, houseValue = 0, assetValue = 0 } = houseDetails ?? {};
  // A group may hold one member or a list; both end up in one flat list without the blanks.
  const family = Object.values(familyDetails ?? {})
    .flat()
    .filter(Boolean);

  const active = policiesOf(account, null).filter(isActive);
  // Sums the active policies of the given subcategories; a policy without a sum insured adds 0.
  const held = (...subCategoryIds: number[]) =>
    active
      .filter((policy) => subCategoryIds.includes(Number(policy.subCategoryId)))
      .reduce((total, policy) => total + Number(policy.sumInsured ?? 0), 0);

  // For an owned house with 60 lakh held, a fifth is 12 lakh, so the contents count as 10 lakh.
  const home = held(14);
  // A policy for the building covers a fifth of its sum for what is inside, and 10 lakh at most.
  const contents = houseType === 'OWNED' ? Math.min(home / 5, 10 * lakh) : home;

  const yearsToWork = Math.max(5, 60 - age);
  // At 35, with 10 lakh a year and 50,000 spent a month, the 25 working years are capped at 20:
  // 1.2 crore of spending beats 1 crore of income. Sixty monthly instalments come on top.
  const living = Math.max(annualIncome * 10, monthlyExpenditure * 12 * Math.min(20, yearsToWork)) + monthlyEmi * 60;
  // Members in poor health are counted a second time, so they add 6 lakh instead of 3. Two
  // members, one of them poor, need 19 lakh, rounded to 20.
  const poor = family.filter((member) => member?.healthStatus === 'POOR').length;
  const report: CalculatorReport = {
    termCoverResponse: coverOf('termCoverResponse', rounded(living), held(1, 8)),
    healthCoverResponse: coverOf(
      'healthCoverResponse',
      rounded(10 * lakh + (family.length + poor) * 3 * lakh),
      held(9, 10),
    ),
    criticalIllnessCoverResponse: coverOf(
      'criticalIllnessCoverResponse',
      rounded(annualIncome * 2 + 5 * lakh),
      held(25),
    ),
    homeContentCoverResponse: coverOf('homeContentCoverResponse', Number(assetValue), contents),
    homeCoverResponse: houseType === 'OWNED' ? coverOf('homeCoverResponse', Number(houseValue), home) : null,
  };
  const { length: vehicles } = account.vehicles;
  const insured = active.filter((policy) => MOTOR.includes(Number(policy.subCategoryId))).length;
  // Policies beyond the number of vehicles don't count: 3 policies for 2 vehicles hold 30 lakh.
  const motorCoverResponse = vehicles
    ? coverOf('motorCoverResponse', vehicles * OWN_ACCIDENT, Math.min(vehicles, insured) * OWN_ACCIDENT)
    : null;
  // Capping at 100 keeps a surplus in one cover from hiding a gap in another. The average runs
  // over the entries of `report`, so the motor cover stays outside it, and a null home cover
  // doesn't enlarge the divisor.
  const percents = Object.values(report).flatMap((each) =>
    each && typeof each === 'object' ? Math.min(100, each.coveragePercent ?? 0) : [],
  );
  const overallCoveragePercent = Math.round(percents.reduce((total, percent) => total + percent, 0) / percents.length);
  return { ...report, motorCoverResponse, overallCoveragePercent, riskLevel: levelOf(overallCoveragePercent) };
}
