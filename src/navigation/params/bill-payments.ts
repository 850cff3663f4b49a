import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CustomerParameter, PaymentOrder, PrepaidPlan } from '@/common/records/payments';
import type { Id } from '@/common/records/values';
import type { PaymentHistoryScreens } from './payment-history';

export type BillPayParamList = PaymentHistoryScreens & {
  BillsPayments: undefined;
  InsurancePayments: undefined;
  AllInsurance: { categoryId?: Id; categoryName?: string } | undefined;
  /** Fetches a bill and pays it. With `accountId` and `disableEdit` it renames that account instead. */
  PolicyDetailUser: {
    billerId: { id?: Id; iconUrl?: string };
    insurerName: string | undefined;
    customerParameters: CustomerParameter[] | null | undefined;
    plan: PrepaidPlan[] | null | undefined;
    insurance?: boolean;
    /** The category's name, for events. */
    catNameWE?: string;
    accountName?: string;
    accountId?: Id;
    disableEdit?: boolean;
  };
  MobileRecharge: undefined;
};

export type BillPaymentsRoutes = {
  /** The checkout of one order. A FASTag recharge has a result screen of its own. */
  PaymentHandlerScreen: {
    order: NonNullable<PaymentOrder['paymentResponse']> & { fastag?: boolean };
    transactionId: Id;
    /** Names the bill, the prepaid number or the tag. A second order for it may pay the same thing twice. */
    pays: string;
    /** The plan or the sum that the user chose for it. A bill leaves no choice. */
    choice?: string;
    amount: number;
    /** Given if the order opens again: when a new one may take its place. */
    endsAt?: number;
    /** Whose tag is paid. */
    vehicleId?: Id;
  };
  BharatBillPayNavigator: NavigatorScreenParams<BillPayParamList> | undefined;
};
