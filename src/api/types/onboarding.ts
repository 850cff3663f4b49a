import type { CalculatorReport } from './riskCalculator';

export interface OnboardingOption {
  /** A number for the count of policies. */
  value: string | number;
  label: string;
  icon?: string;
}

export interface OnboardingQuestion {
  name: 'insuranceCategories' | 'policyCount' | 'policySources';
  type: string;
  title: string;
  subTitle?: string;
  options: OnboardingOption[] | null;
}

export interface OnboardingQuestions {
  questions: OnboardingQuestion[] | null;
}

export interface OnboardingAnswers {
  /** "Life/Term", "Health", "Motor" and "Others", or "NA" for a user without policies. */
  insuranceCategories?: string[] | null;
  /** 1, 3, 5 or 6, by itself or as the one element of a list. */
  policyCount?: number | number[] | null;
  policySources?: string[] | null;
}

export interface OnboardingProgress {
  mobileNumber: string;
  /** The page that the user has reached. */
  dropPage: string;
  question?: string | null;
  answers?: (string | number)[] | null;
}

export interface OnboardingStatus extends OnboardingAnswers {
  /** The page to resume at: the `dropPage` saved last, as a rule. */
  resumePage: string;
  coachGuideFlowSync?: boolean;
  riskCalculatorResponse?: CalculatorReport | null;
  visitSsoUrl?: string;
  wellnessEnabled?: boolean;
}

/** What the user has skipped or finished. */
export interface SkipFlags {
  gmailSkipped?: boolean;
  coachGuideFlowSync?: boolean;
}

export interface SourceButton {
  title?: string;
  logo?: string;
  /** "Gmail", "Digilocker", "PDF", "Upload PDF", "Physical Copy" or "Manual Entry". */
  source?: string;
}

/** The texts of the screen on which a new user chooses where the policies come from. */
export interface SourceChoiceContent {
  header?: string;
  midHeader?: string;
  midBulletPoints?: string[] | null;
  primaryButtonTitle?: string;
  primaryButtonLogo?: string;
  primaryButtonSource?: string;
  secondaryButtonTitle?: string;
  secondaryButtonLogo?: string;
  secondaryButtonSource?: string;
  otherOptions?: { header?: string; description?: string; sourceButtonList?: SourceButton[] | null } | null;
}

export interface IntroSlide {
  title?: string;
  description?: string;
  imageUrl?: string;
}
