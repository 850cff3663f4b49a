import type { Id } from './values';

export interface CardInsuranceBenefit {
  categoryName?: string;
  categoryLogoSummary?: string;
  categoryLogoAlt?: string;
  subCategoryName?: string;
  subCategoryLogo?: string;
  subCategoryDescription?: string;
  coverageAmount?: number;
  /** How to activate it, step by step. */
  detailListDto?: string[] | null;
}

export interface CreditCardRecord {
  cardId: Id;
  cardName?: string;
  bankName?: string;
  cardType?: string;
  cardColor?: string;
  longLogo?: string;
  bankLongLogo?: string;
  bankBackGroundLogo?: string;
  insuranceAdded?: boolean;
  /** 0 means that the cover has no single sum. */
  totalCoverageAmount?: number;
  insurance?: CardInsuranceBenefit[] | null;
  claimProcessDto?: string[] | null;
  /** HTML. */
  cardDetails?: string;
}

export interface CardIssuerGroup {
  name: string;
  shortLogo?: string;
  creditCards?: CreditCardRecord[] | null;
}

export interface CardCatalog {
  banks?: CardIssuerGroup[] | null;
  filterValues?: string[] | null;
}

export interface CardStatus {
  /** The user has saved cards. */
  status: boolean;
}
