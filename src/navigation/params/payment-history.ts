import type { MemberId } from '@/common/members';
import type { BillerRecord, CustomerParameter, PaymentStatusRecord, PrepaidPlan } from '@/common/records/payments';

/** The screens of this feature in the stack of the bills. */
export type PaymentHistoryScreens = {
  PaymentReceipt: {
    response: PaymentStatusRecord;
    /** True straight from the checkout: a success is celebrated first. */
    transaction: boolean;
    /** Back returns to the screen before, else home. */
    key?: 'transactionId';
  };
  /** It loads the accounts of `billerId` itself. */
  PaymentHistory: {
    billerId: BillerRecord;
    insurerName: string;
    customerParameters: CustomerParameter[] | null | undefined;
    plan: PrepaidPlan[] | null | undefined;
    insurance: boolean;
    /** The category's name, for events. */
    catNameWE: string | undefined;
  };
  upcomingPayment: undefined;
  RaiseDispute: undefined;
  paymentSuccess: undefined;
  PostPayment: { step?: number; familyMemberId?: MemberId } | undefined;
  PolicyDetailScreen: undefined;
  /** It reads `policyJourney`, which the opener fills before. */
  AddMemberPayment: undefined;
  SelectInsuranceCat: undefined;
  SelectInsuranceSum: undefined;
  SelectInsurancePolicy: undefined;
  SelectInsurancePremium: undefined;
  SelectInsuranceVehicle: undefined;
};
