import type { DayText, Id } from './values';

export interface BbpsCategory {
  id: Id;
  categoryName: string;
  categoryIconUrl?: string;
  name?: string;
}

export interface BbpsCatalog {
  allBBPSCategories?: { groupName: string; categories: BbpsCategory[] | null }[] | null;
  homePageCategories?: BbpsCategory[] | null;
  insuranceCategoryDetails?: BbpsCategory | null;
}

export interface BillerStates {
  states?: string[] | null;
}

export interface CustomerParameter {
  fieldName: string;
  /** "NUMERIC" asks for a numeric keyboard. */
  dataType?: string;
  regex?: string;
  example?: string;
  /** 0 means no limit, as for `maxLength`. */
  minLength?: number;
  maxLength?: number;
  allowedValues?: string[] | null;
  fieldValue?: string;
}

export interface PrepaidPlan {
  id: Id;
  amount: number;
  data?: string | number;
  validity?: string | number;
  talkTime?: string | number;
  planDescription?: string;
}

export interface BillerRecord {
  id: Id;
  name: string;
  iconUrl?: string;
  state?: string;
  categoryName?: string;
  customerParameters?: CustomerParameter[] | null;
  plans?: PrepaidPlan[] | null;
}

export interface FetchBillRequest {
  accountName: string;
  billerId: Id;
  planId: Id | null;
  customerParameters: { fieldName: string; fieldValue: string }[];
  accountId: Id | null;
}

export interface BillInfo {
  paramName: string;
  paramValue: string;
}

/** A bill or a premium that is due. */
export interface DueBill {
  id?: Id;
  upcomingPaymentsId?: Id;
  transactionId?: Id;
  heading?: string;
  subHeading?: string;
  billerLogoUrl?: string;
  category?: string;
  amount?: number;
  dueDate?: string;
  /** Counted from the day of the reply. `daysLeft` gives the days left today. */
  dueInDays?: number;
  /** The due date, added when the reply came. */
  dueOn?: number;
  paymentFrequency?: string;
  familyMemberId?: Id | null;
  isPaymentDisabled?: boolean;
  /** Stands below the due date. */
  otherText?: string;
  additionalInfo?: BillInfo[] | null;
}

export interface UpcomingPayments {
  payments?:
    | { category: string; categoryLogoUrl?: string; insuranceCategory?: boolean; bills?: DueBill[] | null }[]
    | null;
}

export interface UpcomingPremiums {
  bills?: DueBill[] | null;
}

export interface RenewalStatusRecord extends DueBill {
  renewalPending?: boolean;
  /** The bill has to be fetched through the biller's form. */
  manualFetchBillRequired?: boolean;
  partialCustomerParameters?: CustomerParameter[] | null;
  plans?: PrepaidPlan[] | null;
  billerId?: Id;
  accountName?: string;
  accountId?: Id;
}

/** One payment of an account. */
export interface AccountPayment {
  transactionId: Id;
  amount?: number;
  paymentDate?: string;
  paymentStatus?: PaymentState;
}

export interface BillerAccountHistory {
  accountId?: Id;
  accountName?: string;
  customerBillPrimaryId?: string;
  customerParameters?: CustomerParameter[] | null;
  plans?: PrepaidPlan[] | null;
  /** The user may go on to fetch a bill. Only the first account's value counts. */
  continueFetchJourney?: boolean;
  transactionPaymentHistoryList?: AccountPayment[] | null;
  upcomingPaymentBill?: DueBill | null;
}

export interface BillerHistory {
  billerId?: Id;
  billerName?: string;
  billerImageUrl?: string;
  accountPaymentHistoryList?: BillerAccountHistory[] | null;
}

/** A filter goes back to the server with all its fields, also those that aren't listed here. */
export interface PaymentFilterOption {
  id: number;
  displayName: string;
}

export interface PaymentFilters {
  paymentModeFilters?: PaymentFilterOption[] | null;
  paymentDateFilters?: PaymentFilterOption[] | null;
}

export interface PaymentsQuery {
  billerNameSearch: string;
  paymentModeFilterIds: number[];
  monthYearFilterIds: number[];
  paymentFilters: PaymentFilters;
  /** The time of the last payment already shown; null for the first page. */
  lastPaymentDateTime: string | null;
}

export type PaymentState = 'Pending' | 'Success' | 'Failed' | 'Refunded' | 'WaitingWithBiller';

export interface ClientPayment {
  transactionId: Id;
  billerLogo?: string;
  billerName?: string;
  amount?: number | string;
  paymentDateTime?: string;
  paymentStatus?: PaymentState;
  paymentMode?: string;
}

export interface PaymentsPage<Payment = ClientPayment> {
  /** The month and the year, as "August 2026". */
  payments?: { monthYear: string; transactions: Payment[] | null }[] | null;
  lastPaymentDateTime?: string | null;
}

export interface FastagFilters {
  paymentStatusFilters?: PaymentFilterOption[] | null;
  paymentDateFilters?: PaymentFilterOption[] | null;
}

export interface FastagPaymentsQuery {
  paymentStatusFilterIds: number[];
  monthYearFilterIds: number[];
  paymentFilters: FastagFilters;
  lastPaymentDateTime: string | null;
}

export interface FastagPaymentRecord {
  bbpsTransactionId: Id;
  billerLogo?: string;
  billerName?: string;
  amount?: number | string;
  paymentStatus?: string;
  paymentDateTime?: string;
}

export interface DisputeRecord {
  id: Id;
  params?: { paramId: Id; paramName: string; paramValue?: string }[] | null;
  success?: boolean | null;
  /** The parameter that carries the status. */
  successParamId?: Id;
}

export interface DisputeRange {
  mobileNumber: string;
  fromDate: DayText;
  toDate: DayText;
}

export interface DisputeList {
  fromDate?: string;
  toDate?: string;
  transactions?: DisputeRecord[] | null;
  complaints?: DisputeRecord[] | null;
}

export interface PaymentOrderRequest {
  transactionId?: Id | null;
  upcomingPaymentsId?: Id | null;
  amount?: number;
  billDetails: {
    accountName?: string;
    billerId?: Id;
    planId?: Id | null;
    customerParameters?: { fieldName: string; fieldValue: string }[];
    /** The device that pays, as the gateway wants to know it. */
    deviceDetails: Record<string, string>;
  };
}

export interface PaymentOrder {
  /** The payment's status is asked for by this id, which may differ from the request's. */
  transactionId: Id;
  paymentResponse: {
    merchantId: string;
    bdOrderId: string;
    authToken: string;
    returnUrl?: string;
    retryCount?: number;
    prefs?: Record<string, unknown> | null;
  } | null;
}

/** A paid premium whose policy the user may file. */
export interface PolicyJourneyDetails {
  policyNumber?: string;
  amountPaid?: number;
  insurerName?: string;
  insurerId?: Id;
  categorySubCategoryDetails?: { categoryId: number; subCategoryId?: number }[] | null;
}

export interface PaymentStatusRecord {
  paymentStatus: PaymentState;
  transactionId: Id;
  amount?: number;
  accountName?: string;
  billPeriod?: string;
  billDate?: string;
  dueDate?: string;
  billNumber?: string;
  accountHolder?: string;
  consumerNumber?: string;
  categoryName?: string;
  billerName?: string;
  billerImageUrl?: string;
  isInsurance?: boolean;
  paymentTransactionId?: string;
  bbpsId?: string;
  intermediaryId?: string;
  customerConvenienceFee?: string | number;
  paymentDateTime?: string;
  policyJourneyDetails?: PolicyJourneyDetails | null;
  /** The heading of a FASTag recharge's receipt. */
  data?: Pick<FastagPaymentRecord, 'billerLogo' | 'billerName' | 'paymentDateTime'> | null;
}
