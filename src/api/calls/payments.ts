import type { MemberId } from '@/common/members';
import { at, type Values } from '../address';
import { get, post } from '../endpointClients';
import {
  BILLDEK_SAVE_RESPONSE_PATH,
  BILLDESK_CREATE_ORDER_PATH,
  GET_PAYMENT_STATUS_PATH,
  GET_TRANSACTION_PAYMENT_STATUS_PATH,
  INITIATE_PAYMENT_PATH,
  LIC_BILLER_DETAILS_API_PATH,
} from '../paths';
import { serviceClient } from '../serviceClient';
import type { Id } from '../types/common';
import type {
  BbpsCatalog,
  BillerHistory,
  BillerRecord,
  BillerStates,
  DisputeList,
  DisputeRange,
  DisputeRecord,
  DueBill,
  FetchBillRequest,
  PaymentFilters,
  PaymentOrder,
  PaymentOrderRequest,
  PaymentStatusRecord,
  PaymentsPage,
  PaymentsQuery,
  RenewalStatusRecord,
  UpcomingPayments,
  UpcomingPremiums,
} from '../types/payments';

export const getBbspsCategory = () => get<BbpsCatalog>('bbsCategory', '/getBBPSCategories');

export const getState = () => get<BillerStates>('bbsCategory', '/getStates');

export const getBillersInputData = (categoryId: Id) =>
  get<BillerRecord[]>('billersInputData', at`/getBillers?categoryId=${categoryId}`);

export const callGetLICBillerDetailsApi = () => serviceClient.load<BillerRecord>(LIC_BILLER_DETAILS_API_PATH());

export const fetchBillInput = (request: FetchBillRequest) => post<DueBill>('fetchBillClient', '/fetchBill', request);

export const getUpcomingPayments = () => get<UpcomingPayments>('upcomingPayments', '/bbps/v2/upcomingPayments');

export const upcomingInsurancePaymentFamily = (familyMemberId?: MemberId) =>
  get<UpcomingPremiums>('upcomingInsurancePaymentsFamily', '/upcomingInsurancePayments', {
    params: { familyMemberId },
  });

export const getRenewStatus = (policyId: Id, familyMemberId?: MemberId) =>
  get<RenewalStatusRecord>('policyRenewStatus', '/getPolicyRenewalStatus', { params: { policyId, familyMemberId } });

// The accounts at billers, and what was paid

export const paymentHistoryCalling = (billerId: Id) =>
  get<BillerHistory>('fetchBillClienttest', at`/getBillerPaymentHistory?billerId=${billerId}`);

export const deleteAccountUseCalling = (account: { accountId: Id }) =>
  post<unknown>('upcomingInsurancePaymentsFamily', '/deleteUserBillerAccount', account);

export const editAccountUseCalling = (account: { accountId: Id; newAccountName: string }) =>
  post<unknown>('upcomingInsurancePaymentsFamily', '/updateUserBillerAccount', account);

export const getPaymentFilters = () => get<PaymentFilters>('PaymentsFilter', '/getPaymentFilters');

export const paymentAndTransCalling = (query: PaymentsQuery) =>
  post<PaymentsPage>('RaiseComplaintHistory', '/getClientPayments', query);

// Disputes

export const getComplaintTypes = () => get<string[]>('RaiseComplaintTypes', '/getComplaintTypes');

export const queryTransactionByReferenceId = (query: { transactionByReferenceId: string }) =>
  post<DisputeRecord>('RaiseQueryTransactionByReferenceId', '/queryTransactionByReferenceId', query);

export const queryTransactionByDateRange = (range: DisputeRange) =>
  post<DisputeList>('RaiseQueryTransactionByDateRange', '/queryTransactionByDateRange', range);

export const getComplaintStatus = (complaint: { complaintId: string; complaintType: string }) =>
  post<DisputeRecord>('RaiseComplaintStatus', '/getComplaintStatus', complaint);

export const getComplaintHistory = (range: DisputeRange) =>
  post<DisputeList>('RaiseComplaintHistory', '/getComplaintHistory', range);

// The payment itself

export const callInitiatePaymentApi = (order: PaymentOrderRequest) =>
  serviceClient.post<PaymentOrder>(INITIATE_PAYMENT_PATH(), order, { needs: ['transactionId', 'paymentResponse'] });

export const callGetPaymentStatusApi = (transactionId: Id, isQuiet?: boolean) =>
  serviceClient.get<PaymentStatusRecord>(GET_PAYMENT_STATUS_PATH(), {
    params: { transactionId },
    isQuiet,
    needs: ['paymentStatus'],
  });

export const callGetTransactionPaymentStatusApi = (transactionId: Id) =>
  serviceClient.get<PaymentStatusRecord>(GET_TRANSACTION_PAYMENT_STATUS_PATH(), {
    params: { transactionId },
    needs: ['paymentStatus'],
  });

export const callBillDeskCreateOrderApi = (order: Record<string, unknown>) =>
  serviceClient.post<unknown>(BILLDESK_CREATE_ORDER_PATH(), order);

export const callSaveBillDeskPaymentResponseApi = (params: Values) =>
  serviceClient.get<unknown>(BILLDEK_SAVE_RESPONSE_PATH(), { params });
