// How much cover a person needs, and how much of it their live policies give.
import type { CalculationRequest, CalculatorReport, CoverResponse } from '../../src/api/types/riskCalculator';
import type { Account } from '../state';
import { isActive, policiesOf } from './portfolio';

const lakh = 100_000;
const crore = 100 * lakh;

export function inWords(amount: number) {
  if (amount >= crore) return `₹ ${Number((amount / crore).toFixed(2))} Cr`;
  if (amount >= lakh) return `₹ ${Number((amount / lakh).toFixed(1))} L`;
  return `₹ ${Math.round(amount).toLocaleString('en-IN')}`;
}

const levelOf = (percent: number) => {
  if (percent === 0) return 'NO_COVERAGE';
  if (percent > 100) return 'OVER_INSURED';
  if (percent > 90) return 'NO_RISK';
  return percent > 45 ? 'RISK' : 'HIGH_RISK';
};

function cover(needed: number, held: number, recommendationMessage: string): CoverResponse {
  const coveragePercent = needed > 0 ? Math.round((held * 100) / needed) : 100;
  const missing = Math.max(0, needed - held);
  return {
    coveragePercent,
    existingCoverageString: inWords(held),
    extraCoverageRequired: missing,
    extraCoverageRequiredString: inWords(missing),
    recommendedCoverageString: inWords(needed),
    recommendationMessage,
    riskLevel: levelOf(coveragePercent),
  };
}

const rounded = (amount: number) => Math.ceil(amount / (5 * lakh)) * 5 * lakh;

/** Fewer answers are given while signing up; a missing one counts as 0. */
type Answers = { [Group in keyof CalculationRequest]?: Partial<CalculationRequest[Group]> | null };

export function riskReportOf(
  account: Account,
  { personalDetails, familyDetails, houseDetails }: Answers,
): CalculatorReport {
  const { age = 35, annualIncome = 0, monthlyEmi = 0, monthlyExpenditure = 0 } = personalDetails ?? {};
  const { houseType, houseValue = 0, assetValue = 0 } = houseDetails ?? {};
  const family = Object.values(familyDetails ?? {})
    .flat()
    .filter(Boolean);

  const active = policiesOf(account, null).filter(isActive);
  const held = (...subCategoryIds: number[]) =>
    active
      .filter((policy) => subCategoryIds.includes(Number(policy.subCategoryId)))
      .reduce((total, policy) => total + Number(policy.sumInsured ?? 0), 0);

  const yearsToWork = Math.max(5, 60 - age);
  const living = Math.max(annualIncome * 10, monthlyExpenditure * 12 * Math.min(20, yearsToWork)) + monthlyEmi * 60;
  const poor = family.filter((member) => member?.healthStatus === 'POOR').length;
  const report: CalculatorReport = {
    termCoverResponse: cover(rounded(living), held(1, 8), 'Keeps your family’s life as it is, without your income.'),
    healthCoverResponse: cover(
      rounded(10 * lakh + (family.length + poor) * 3 * lakh),
      held(9, 10),
      'Pays for good hospitals, for everybody in the family.',
    ),
    criticalIllnessCoverResponse: cover(
      rounded(annualIncome * 2 + 5 * lakh),
      held(25),
      'Two years’ income, to get well.',
    ),
    homeContentCoverResponse: cover(Number(assetValue), held(14), 'Replaces what is in your home.'),
    homeCoverResponse:
      houseType === 'OWNED' ? cover(Number(houseValue), held(14), 'Rebuilds your home after a fire or a flood.') : null,
  };
  const percents = Object.values(report).flatMap((each) =>
    each && typeof each === 'object' ? Math.min(100, each.coveragePercent ?? 0) : [],
  );
  const overallCoveragePercent = Math.round(percents.reduce((total, percent) => total + percent, 0) / percents.length);
  return { ...report, overallCoveragePercent, riskLevel: levelOf(overallCoveragePercent) };
}
