import type { Id } from './values';

/** How much cover a person holds, and how much they need. */
export interface CoverResponse {
  /** In per cent; may pass 100. */
  coveragePercent?: number;
  /** In rupees, like the other numbers; the texts are shown as they are. */
  existingCoverage?: number;
  recommendedCoverage?: number;
  existingCoverageString?: string;
  /** 0 when none is missing. */
  extraCoverageRequired?: number;
  extraCoverageRequiredString?: string;
  recommendedCoverageString?: string;
  /** The two parts of a health cover. */
  baseCoverRequiredString?: string;
  topUpRequiredString?: string;
  recommendationMessage?: string;
  /** "HIGH_RISK", "RISK", "NO_COVERAGE", "NO_RISK" or "OVER_INSURED". */
  riskLevel?: string;
}

/** The order of the covers is the order in which they are shown. */
export interface CalculatorReport {
  riskLevel?: string;
  overallCoveragePercent?: number;
  termCoverResponse?: CoverResponse | null;
  healthCoverResponse?: CoverResponse | null;
  criticalIllnessCoverResponse?: CoverResponse | null;
  homeCoverResponse?: CoverResponse | null;
  homeContentCoverResponse?: CoverResponse | null;
  motorCoverResponse?: CoverResponse | null;
}

export interface Health {
  healthStatus: 'GOOD' | 'AVERAGE' | 'POOR';
}

export interface CalculationRequest {
  personalDetails: {
    age: number;
    occupationId: Id;
    annualIncome: number;
    monthlyEmi: number;
    monthlyExpenditure: number;
  };
  familyDetails: {
    self?: Health;
    spouse?: Health;
    father?: Health;
    mother?: Health;
    fatherInLaw?: Health;
    motherInLaw?: Health;
    daughter?: Health[];
    son?: Health[];
  };
  houseDetails: {
    pincode: string | number;
    houseType: 'OWNED' | 'RENTED';
    houseValue: number;
    assetValue: number;
  };
}

/** What the short questionnaire of the onboarding asks. */
export interface OnboardingCalculation {
  nivoraSkip?: boolean;
  [answer: string]: unknown;
}

export interface Occupation {
  /** Never 0. */
  id: number;
  occupationType: string;
  description?: string[] | null;
}

/** How healthy somebody is: 0 good, 1 average, 2 poor. */
export type HealthBand = 0 | 1 | 2;

export interface FamilyHealthEntry {
  label: string;
  relation: string;
  healthStatus: Health['healthStatus'];
  /** Where the slider stands: 0, 50 or 100 once it has come to rest. */
  value: number;
}

/** One relation of the family step. */
export interface FamilyChoice {
  id: number;
  /** As it is shown. */
  relation: string;
  /** Its key, by which the drawing is chosen. */
  label: string;
  showIncreament: boolean;
  count: number;
  selected: boolean;
}
