import type { DayText, Id } from './common';

export interface HotLeadFieldOption {
  value: string | boolean;
  label: string;
  imageLink?: string;
  allowedMultiple?: boolean;
  max?: number;
}

/** One question of a category's form. */
export interface HotLeadField {
  fieldName: string;
  name: string;
  /** "text", "dropdown", "date", "multi_select", "familyMemberCount" or "boolean". */
  type: string;
  /** The source of a regular expression. */
  validation?: string;
  option?: HotLeadFieldOption[] | null;
  multiAllowed?: boolean;
  optional?: boolean;
  customErrors?: { blank?: string; invalid?: string } | null;
  /** Asked only while this question's answer is set. */
  subQuestion?: HotLeadField | null;
  readonly?: boolean;
  keyBoardType?: string;
  maxLength?: number;
}

export interface HotLeadCategory {
  name: string;
  order?: number;
  category_logo?: string;
  descriptionV1_1?: string;
  descriptionV1_2?: string;
  descriptionV1_3?: string;
  form_data?: { fields?: HotLeadField[] | null } | null;
  form_logo?: string;
  maxAllowedChildren?: number;
}

export interface HotLeadCatalog {
  categories: HotLeadCategory[] | null;
}

/** A lead: its category, who it is for, and the answers by the names of their questions. */
export interface HotLeadRequest {
  category?: string;
  source?: string;
  registrationNumber?: string;
  make?: string;
  model?: string;
  variant?: string;
  relationCount?: Record<string, number>;
  name?: string;
  number?: string;
  [answer: string]: unknown;
}

export interface SavedLead {
  leadId: Id;
  bannerDetails?: { name: string; link: string }[] | null;
}

/** The user's profile by the names of the questions that it answers. */
export type LeadProfile = Record<string, string | number | boolean | null>;

export interface LeadMotorPolicy {
  vehicleNumber?: string | null;
  vehicleLogo?: string;
  vehicleDescription?: string;
  vehicleType?: string | null;
  endDate?: DayText;
  planType?: string;
}

export interface MotorRenewals {
  currentMotorPolicies?: LeadMotorPolicy[] | null;
  expiredMotorPolicies?: LeadMotorPolicy[] | null;
}

export interface CallSlot {
  /** 24-hour times, as "HH:mm". */
  slotStartTime: string;
  slotEndTime: string;
  available?: boolean;
}

/** The days on which an adviser can call. */
export interface CallSlots {
  allSlots?: { date: string; slotDetails?: CallSlot[] | null }[] | null;
}

export interface SlotBooking {
  slotDate: string | null;
  slotStartTime: string;
  slotEndTime: string;
}

export interface LeadSlotBooking extends SlotBooking {
  leadId: Id | null;
  available?: boolean;
}

export interface BookedCall {
  /** The start as a date and time. */
  slotStartDateTime?: string;
}

export interface LeadCategoryCall {
  category: string;
  leadId?: Id;
  /** The vehicle that is to be insured: its number, or its make and model. */
  vehicle?: string;
  callStartDateTime?: string;
}

export interface LeadBookings {
  bookedSlotList?: LeadCategoryCall[] | null;
  /** Missed calls that may be booked again. */
  rescheduleCategoryList?: LeadCategoryCall[] | null;
  /** Categories with an open request. */
  duplicateBannerCategoryList?: LeadCategoryCall[] | null;
  noShowRescheduleCategoryList?: LeadCategoryCall[] | null;
}

/** The call in which an adviser goes through the user's portfolio. */
export interface PortfolioReview {
  /** The call is offered to the user. */
  clientEligible?: boolean;
  /** A call was missed and is to be booked again. */
  rescheduleCall?: boolean;
  /** Null while none is booked. */
  scheduledCallDetails?: { callStartDateTime?: string } | null;
}

/** The booked call, and what its confirmation offers besides. */
export interface BookedReview extends BookedCall {
  showNivoraBanner?: boolean;
  showAddInsuranceBanner?: boolean;
}

export interface TalkToUsSupportOption {
  id: Id;
  optionTitle: string;
  optionDescription?: string;
  requestInProgress?: boolean;
}

export interface TalkToUsRequest {
  selectedSupportOptionId: Id;
  description: string;
  talkToUsSupportOptions: TalkToUsSupportOption[];
}

export interface RiskLead {
  name?: string;
  number?: string;
  leadSource: 'Onboarding Hot Lead' | 'Onboarding RA Lead' | 'Nivora Leads';
  productList: string[];
}

export interface SavedRiskLead {
  leadId?: Id;
  /** "true" when a request is in progress already. */
  isSlotBooked?: string;
}

export interface VehicleChoice {
  vehicleType: 'car' | 'bike';
}
