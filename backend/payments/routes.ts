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
} from '../../src/api/types/payments';
import { STATE_LIST } from '../../src/common/constants';
import { isoDay } from '../days';
import { type Call, get, memberIn, plain, post, Refusal } from '../http';
import { verifiedPoliciesOf } from '../policies/rules';
import { billerOf, billersIn, licBiller } from './billers';
import { billCatalog } from './categories';
import { byReference, complaintsWithin, complaintTypes, transactionsWithin } from './disputes';
import { billerHistory, upcomingPayments } from './due';
import { duePremiums, renewalOf } from './duePremiums';
import { openOrder, paymentStatus } from './orders';
import { clientPayments, paymentFilters } from './pages';
import { dueBills, fetchBill } from './rules';

function accountIn({ account, body }: Call<{ accountId?: unknown }>) {
  const found = account.billerAccounts.find(({ accountId }) => accountId === body.accountId);
  if (!found) throw new Refusal(400, 'This account is not there any more.');
  return found;
}

const statusAsked = ({ account, query }: Call<unknown>) => paymentStatus(account, query.transactionId);

export const payments = [
  get<BbpsCatalog>('/catalog/vantiro/bbps/getBBPSCategories', () => billCatalog),
  get<BillerRecord[]>('/catalog/vantiro/bbps/getBillers', ({ query }) => billersIn(query.categoryId), {
    query: ['categoryId'],
  }),
  get<string[]>('/catalog/vantiro/bbps/getComplaintTypes', () => complaintTypes),
  get<BillerRecord>('/catalog/vantiro/bbps/getLicBillerDetails', () => licBiller),
  get<BillerStates>('/catalog/vantiro/bbps/getStates', () => ({
    states: STATE_LIST.map(({ stateName }) => stateName),
  })),
  post<null, { accountId: string }>(
    '/third-party/vantiro/bbps/deleteUserBillerAccount',
    (call) => {
      const found = accountIn(call);
      call.account.billerAccounts = call.account.billerAccounts.filter((each) => each !== found);
      return null;
    },
    { body: ['accountId'] },
  ),
  post<DueBill, FetchBillRequest>(
    '/third-party/vantiro/bbps/fetchBill',
    ({ state, account, body }) => fetchBill(state, account, body),
    { body: ['billerId', 'customerParameters'] },
  ),
  get<BillerHistory>(
    '/third-party/vantiro/bbps/getBillerPaymentHistory',
    ({ account, query }) => {
      const biller = billerOf(query.billerId);
      if (!biller) throw new Refusal(400, 'This biller is not there any more.');
      return billerHistory(biller, account.billerAccounts, account.payments);
    },
    { query: ['billerId'] },
  ),
  post<PaymentsPage, PaymentsQuery>(
    '/third-party/vantiro/bbps/getClientPayments',
    ({ account, body }) => clientPayments(account.payments, body),
    { body: ['paymentFilters'] },
  ),
  post<DisputeList, DisputeRange>(
    '/third-party/vantiro/bbps/getComplaintHistory',
    ({ account, body }) => complaintsWithin(account.complaints, body),
    { body: ['mobileNumber', 'fromDate', 'toDate'] },
  ),
  post<DisputeRecord, { complaintId: string }>(
    '/third-party/vantiro/bbps/getComplaintStatus',
    ({ account, body }) => {
      const complaint = account.complaints.find(({ record }) => record.id === body.complaintId.trim().toUpperCase());
      if (!complaint) throw new Refusal(400, 'There is no complaint of this number.');
      return complaint.record;
    },
    { body: ['complaintId', 'complaintType'] },
  ),
  get<PaymentFilters>('/third-party/vantiro/bbps/getPaymentFilters', paymentFilters),
  get<PaymentStatusRecord>('/third-party/vantiro/bbps/getPaymentStatus', statusAsked, { query: ['transactionId'] }),
  get<PaymentStatusRecord>('/third-party/vantiro/bbps/getPaymentStatusSimple', statusAsked, {
    query: ['transactionId'],
  }),

  get<RenewalStatusRecord | null>(
    '/third-party/vantiro/bbps/getPolicyRenewalStatus',
    ({ account, query }) => {
      const isAsked = ({ policyId }: { policyId: unknown }) => String(policyId) === query.policyId;
      // An employer pays for its own.
      if (account.groupPolicies.some(isAsked)) return null;
      const policy = verifiedPoliciesOf(account).find(isAsked);
      if (!policy) throw new Refusal(400, 'This policy does not exist.');
      return renewalOf(account, policy);
    },
    { query: ['policyId'] },
  ),

  post<PaymentOrder, PaymentOrderRequest>(
    '/third-party/vantiro/bbps/initiatePayment',
    ({ state, account, body }) => openOrder(state, account, body),
    { body: ['billDetails'] },
  ),
  post<DisputeList, DisputeRange>(
    '/third-party/vantiro/bbps/queryTransactionByDateRange',
    ({ account, body }) => transactionsWithin(account.payments, body),
    { body: ['mobileNumber', 'fromDate', 'toDate'] },
  ),
  post<DisputeRecord, { transactionByReferenceId: string }>(
    '/third-party/vantiro/bbps/queryTransactionByReferenceId',
    ({ account, body }) => {
      const found = byReference(account.payments, body.transactionByReferenceId);
      if (!found) throw new Refusal(400, 'There is no payment of this number.');
      return found;
    },
    { body: ['transactionByReferenceId'] },
  ),

  get<UpcomingPremiums>('/third-party/vantiro/bbps/upcomingInsurancePayments', (call) => {
    const familyMemberId = memberIn(call);
    return {
      bills: duePremiums(call.account)
        // The sum of the others isn't known yet.
        .filter((bill) => !bill.manualFetchBillRequired && (bill.familyMemberId ?? null) === familyMemberId)
        .sort((one, other) => one.dueInDays - other.dueInDays)
        .map((bill) => ({ ...bill, dueDate: `${isoDay(bill.dueInDays)}T00:00:00` })),
    };
  }),

  post<null, { accountId: string; newAccountName: string }>(
    '/third-party/vantiro/bbps/updateUserBillerAccount',
    (call) => {
      accountIn(call).accountName = call.body.newAccountName;
      return null;
    },
    { body: ['accountId', 'newAccountName'] },
  ),
  get<UpcomingPayments>('/third-party/vantiro/bbps/v2/upcomingPayments', ({ account }) =>
    upcomingPayments(dueBills(account)),
  ),

  // No screen calls these.
  plain('POST', '/third-party/vantiro/payment/billDesk/createOrder'),
  plain('GET', '/third-party/vantiro/payment/billDesk/paymentResponse'),
];
