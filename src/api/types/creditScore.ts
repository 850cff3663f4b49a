import type { DayText } from './common';

export interface CreditUser {
  pan: string;
  mobileNumber: string;
  consentCreditReportFetch: boolean;
}

export interface CreditAccount {
  institutionLogo?: string;
  institutionName?: string;
  type?: string;
  amount?: number | string;
  amountLabel?: string;
}

export interface CreditReport {
  /** 300 to 900; an empty text when there is none. */
  creditScore: number | string;
  /** "Poor", "Fair", "Good", "Very Good" or "Exceptional". */
  creditScoreComment: string;
  generationDate: DayText;
  creditReportLink: string;
  activeAccounts: CreditAccount[] | null;
  inActiveAccounts: CreditAccount[] | null;
}

export interface CreditScoreReport {
  userData: CreditUser | null;
  creditData: CreditReport | null;
  enableRefreshButton: boolean;
}

export interface CreditOtpSent {
  /** The number to which the bureau sent the password. */
  mobileNumber: string;
}
