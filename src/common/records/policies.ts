import type { DayText, Flag, Id } from './values';

export interface KypRow {
  /** "check" when the plan covers the feature. */
  type?: string;
  key: string;
  value?: string;
}

export interface KypSection {
  /** "Must have", "Recommended", "Good to have", "Optional" or "Value adds". */
  key: string;
  label: string;
  description?: string;
  coverageKeyValue?: KypRow[] | null;
}

/** What one variant of a plan covers. */
export interface KypTemplate {
  planVariant?: string;
  /** "Great", "Good" or "Average". */
  rating?: string;
  proTip?: string;
  coverageList?: KypSection[] | null;
  addonData?: { label?: string; description?: string; addOnList?: string[] | null } | null;
}

export interface KypData {
  kypTemplateData?: KypTemplate[] | null;
  /** The variant that the user chose. */
  planVariant?: string;
  kypTemplateDataAvailable?: Flag;
  /** For policies without templates. */
  knowYourPolicyHtml?: string;
}

export interface ContactUs {
  mobile?: string;
  whatsapp?: string;
  email?: string;
  /** Road-side assistance; several numbers are separated by "/". */
  rsaNumber?: string;
}

export interface QuestionAndAnswer {
  question: string;
  answer: string;
}

export interface InsurerDetails {
  insurerId?: Id;
  name?: string;
  logo?: string;
  brochure?: string;
  /** HTML, like `aboutUs` and `knowYourPolicy`. */
  claimProcess?: string;
  aboutUs?: string;
  /** Null while nobody has explained the plan. */
  knowYourPolicy?: string | boolean | null;
  contactUs?: ContactUs | null;
  frequentlyAskedQuestion?: QuestionAndAnswer[] | null;
  kypTemplateDataAvailable?: Flag;
  knowYourPolicyTemplateData?: KypTemplate | null;
  benefitsCount?: number;
  drawbacksCount?: number;
  coverageCount?: number;
  notCoverageCount?: number;
  coverType?: string;
}

/** An insured member or a nominee. */
export interface PolicyPerson {
  name?: string;
  dob?: DayText;
  gender?: string;
  relation?: string;
  relationWithProposer?: string;
  age?: string | number;
  occupation?: string;
  maritalStatus?: string;
  photoLink?: string | null;
  /** The share of a nominee in per cent. */
  share?: string | number;
  /** Null for the user. */
  fkFamilyMemberId?: Id | null;
  /** One of the user's family. */
  isFM?: boolean;
  isInsured?: boolean;
  /** The policyholder. */
  isPrimaryInsured?: boolean;
}

export interface MotorDetails {
  make?: string;
  model?: string;
  updateMake?: string;
  updateModel?: string;
  registrationNumber?: string;
  updatedRegistrationNumber?: string;
  planType?: string;
  typeOfBody?: string;
  engineNumber?: string;
  chassisNumber?: string;
  yearOfManufacturing?: string | number;
  dateOfRegistration?: DayText;
  fuelType?: string;
  ncbDiscount?: string | number;
  ncbValue?: string | number;
  /** A text in the home's data, which is shown as it is. */
  insuredDeclaredValue?: number | string;
  insuredDeclaredValueFormatted?: string;
  modelImageUrl?: string;
  homePageModelImageUrl?: string;
  manufactureLogo?: string;
  rsaNumber?: string;
}

/** Amounts whose names end in "Formatted" are texts to be shown as they are. */
export interface Policy {
  policyId: Id;
  policyNumber?: string;
  categoryId?: number;
  categoryName?: string;
  subCategoryId?: number;
  subCategoryName?: string;
  planName?: string;
  planVariant?: string;
  /** "active", "inforce", "paid_up", "in_active", "surrendered", "lapsed", "discontinued" or "upcoming". */
  status?: string;
  policyStatus?: string;
  transactionStage?: string;
  /** Where an import found it. */
  source?: string;
  isGroupPolicy?: boolean;
  /** The user has added it to the portfolio. */
  isConfirmed?: boolean;
  /** Missing, null or 0 for the user's own. */
  familyMemberId?: Id | null;
  insurerId?: Id;
  insurerDetails?: InsurerDetails | null;
  premium?: number;
  premiumFormatted?: string;
  sumInsured?: number;
  sumInsuredFormatted?: string;
  policyTerm?: string | number;
  startDate?: DayText;
  endDate?: DayText;
  paymentFrequency?: string;
  policyUrl?: string;
  homePageLogo?: string;
  vehicleRegistrationNumber?: string;
  insuredDetails?: PolicyPerson[] | null;
  nomineeDetails?: PolicyPerson[] | null;
  motor?: MotorDetails | null;
  corporateName?: string;
  corporateLogo?: string;
  productType?: string;
}

export interface SubCategoryPolicies {
  subCategoryId?: number;
  subCategoryName?: string;
  policyCount?: number;
  activePolicyCount?: number;
  sumInsuredTotal?: number | string;
  policyWiseData?: Policy[] | null;
}

export interface CategoryPolicies {
  categoryId?: number;
  categoryName?: string;
  activePolicyCount?: number;
  subCategoryWiseData?: SubCategoryPolicies[] | null;
}

export interface CategoryTotal {
  category?: string;
  subCategoryName?: string;
  logo?: string;
  detailPageLogo?: string;
  homePageLogo?: string;
  premium?: number | string;
  policyCount?: number;
  sumInsured?: number | string;
  insuredDeclaredValue?: number | string;
}

export interface AggregationSummary {
  policyCount?: number;
  premiumTotal?: number | string;
  activePolicyCount?: number;
  inActivePolicyCount?: number;
  upcomingPolicyCount?: number;
  categoryWiseYearlyPremium?: CategoryTotal[] | null;
}

export type GroupProductType = 'GROUP_HEALTH' | 'GROUP_TERM' | 'GROUP_PERSONAL_ACCIDENT';

export interface EventDoctorContact {
  name: string;
  initials?: string;
  title?: string;
  phoneNumber: string;
}

export interface GroupNominee {
  fullName?: string;
  dob?: DayText;
  relation?: string;
  sharePercent?: number;
}

export interface HealthCard {
  cardLink?: string;
  cardNumber?: string;
  certificateNumber?: string;
  insuredName?: string;
  age?: number | string;
}

/** A policy that the user has through an employer or an event. */
export interface GroupPolicyRecord {
  policyId: Id;
  policyNumber?: string;
  certificateNumber?: string;
  cardNumber?: string;
  planName?: string;
  productType?: GroupProductType;
  productTypeDisplayName?: string;
  corporateName?: string;
  corporateLogo?: string;
  /** Set for the policy of an event. */
  corporateEventType?: string;
  corporateEventEmergencyTitle?: string;
  emergencyContactDetails?: EventDoctorContact[] | null;
  startDate?: DayText;
  endDate?: DayText;
  premiumAmount?: number;
  sumInsured?: number;
  /** Shown on the home, like `homePageLogo`. */
  sumInsuredFormatted?: string;
  homePageLogo?: string;
  employeeId?: string;
  fullName?: string;
  dob?: DayText;
  gender?: string;
  mobileNumber?: string;
  insuredMemberDetails?: { fullName?: string; relation?: string; dob?: DayText; gender?: string }[] | null;
  /** Null: none is recorded, and the user may add one. */
  nomineeDetails?: GroupNominee[] | null;
  brochureLink?: string;
  certificateLink?: string;
  claimProcess?: string;
  aboutInsurer?: string;
  frequentlyAskedQuestion?: QuestionAndAnswer[] | null;
  healthCardDetails?: HealthCard[] | null;
  insurerName?: string;
  insurerLogo?: string;
  insurerHelplineNumber?: string;
}

export interface GroupProductPolicies {
  productType: GroupProductType;
  productTypeDisplayName?: string;
  activePolicyCount?: number;
  sumInsuredTotal?: number;
  policyWiseData?: GroupPolicyRecord[] | null;
}

export interface GroupPolicyData {
  activePolicyCount?: number;
  productTypeWiseData?: GroupProductPolicies[] | null;
}

export interface RejectedDocument {
  policyId: Id;
  /** The PDF. */
  policyUrl?: string;
  isFamilyPolicy?: boolean;
  familyMemberId?: Id | null;
}

/** A card of the home about an import that still runs or waits for the user. */
export interface PendingSyncCard {
  /** "InProgress", "Verify", "ZeroSync" or "GroupPolicy". */
  type: string;
  text?: string;
  source?: string;
  sourceList?: string[] | null;
  policyAddedToVerify?: number | null;
  policyRejected?: number | null;
}

export interface PendingSource {
  /** "Email", "DigiLocker", "ManualUpload" or "Email_Forward". */
  source: string;
  /** The account, such as a mail address. */
  content?: string;
  dataFetchInProgress?: number | boolean | null;
  policyAddedToVerify?: number | null;
  policyRejected?: number | null;
}

/** Policies that were found and are not confirmed yet. */
export interface PolicyPending {
  categoryWiseData?: CategoryPolicies[] | null;
  sourceWiseData?: PendingSource[] | null;
  rejectedData?: { details?: RejectedDocument[] | null } | null;
  /** Set when a linked mailbox held no policies. */
  emailIdNoEmailsFound?: string[] | boolean | null;
  /** The accounts that are still read: mail addresses, and ids that contain "Digilocker". */
  syncIds?: string[] | null;
  carouselData?: PendingSyncCard[] | null;
}

/** All policies of one person. */
export interface PolicySummary {
  aggregationSummary?: AggregationSummary | null;
  categoryWiseData?: CategoryPolicies[] | null;
  groupPolicyData?: GroupPolicyData | null;
  policyPending?: PolicyPending | null;
  /** The accounts in which no policy was found. */
  zeroSyncDetails?: {
    emailIds?: string[] | null;
    digiLockerIds?: string[] | null;
    manualUploadIds?: string[] | null;
  } | null;
}

export interface MemberPolicySummary {
  /** Null for the user. */
  familyMemberId?: Id | null;
  policyCount?: number;
  aggregationSummary?: AggregationSummary | null;
}

export interface CatalogSubCategory {
  id: number;
  name: string;
  logo?: string;
  categoryId: number;
}

export interface CatalogCategory {
  id: number;
  name: string;
  detailPageLogo?: string;
  subcategories: CatalogSubCategory[] | null;
}

export interface CategoryCatalog {
  categories: CatalogCategory[] | null;
}

export interface Insurer {
  id: Id;
  name: string;
  logo?: string;
}

export interface InsurerPlan {
  name: string;
  subcategoryId?: number;
  subCategoryName?: string;
}

/** A policy as its form sends it. Each category's questions add fields of their own. */
export interface PolicyForm {
  policyId?: Id | null;
  policyNumber?: string;
  categoryId?: number;
  subCategoryId?: number;
  insurerId?: Id | null;
  nomineeDetails?: PolicyPerson[];
  insuredDetails?: PolicyPerson[];
  motor?: MotorDetails | null;
  [answer: string]: unknown;
}

export type PolicyState = 'PendingVerification' | 'Verified';

export interface SavedPolicy {
  policyId: Id;
}

export interface InsuredMembers {
  insuredMemberDetailsList?: PolicyPerson[] | null;
  isNewPolicy?: boolean;
  /** The policy of that number that is in the portfolio already. */
  policyWiseData?: Policy | null;
  category?: string;
  categoryId?: number;
  subCategory?: string;
  subCategoryId?: number;
}

export interface KypQuestion {
  policyId: Id;
  portfolioBelongsTo: 'self' | 'family';
}

export interface KypPlan {
  subCategoryId: Id;
  insurerId: Id;
  planName: string;
  sumInsured: Id;
}

export interface KnowYourPolicy {
  policyCount?: number;
  categoryWiseData?: CategoryPolicies[] | null;
}
