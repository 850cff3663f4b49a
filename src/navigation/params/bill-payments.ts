import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Id, Open } from './shared';

export type BillPayParamList = {
  BillsPayments: undefined;
  PaymentReceipt: { response?: object; transaction?: boolean; key?: string } | undefined;
  InsurancePayments: undefined;
  AllInsurance: { categoryId?: Id; categoryName?: string } | undefined;
  PolicyDetailUser: Open;
  MobileRecharge: Open;
  PaymentHistory: Open;
  upcomingPayment: undefined;
  RaiseDispute: Open;
  paymentSuccess: Open;
  PostPayment: Open;
  PolicyDetailScreen: Open;
  AddMemberPayment: Open;
  SelectInsuranceCat: Open;
  SelectInsuranceSum: Open;
  SelectInsurancePolicy: Open;
  SelectInsurancePremium: Open;
  SelectInsuranceVehicle: Open;
};

export type BillPaymentsRoutes = {
  PaymentHandlerScreen: Open;
  BharatBillPayNavigator: NavigatorScreenParams<BillPayParamList> | undefined;
};
