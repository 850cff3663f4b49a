import type { RenewalStatusRecord, UpcomingPremiums } from '../../src/api/types/payments';
import { isoDay } from '../days';
import { get, memberIn, plain, Refusal } from '../http';
import { verifiedPoliciesOf } from '../policies/rules';
import { duePremiums, renewalOf } from './duePremiums';

export const payments = [
  plain('GET', '/catalog/vantiro/bbps/getBBPSCategories'),
  plain('GET', '/catalog/vantiro/bbps/getBillers', { query: ['categoryId'] }),
  plain('GET', '/catalog/vantiro/bbps/getComplaintTypes'),
  plain('GET', '/catalog/vantiro/bbps/getLicBillerDetails'),
  plain('GET', '/catalog/vantiro/bbps/getStates'),
  plain('POST', '/third-party/vantiro/bbps/deleteUserBillerAccount', { body: ['accountId'] }),
  plain('POST', '/third-party/vantiro/bbps/fetchBill', { body: ['billerId', 'customerParameters'] }),
  plain('GET', '/third-party/vantiro/bbps/getBillerPaymentHistory', { query: ['billerId'] }),
  plain('POST', '/third-party/vantiro/bbps/getClientPayments', { body: ['paymentFilters'] }),
  plain('POST', '/third-party/vantiro/bbps/getComplaintHistory', { body: ['mobileNumber', 'fromDate', 'toDate'] }),
  plain('POST', '/third-party/vantiro/bbps/getComplaintStatus', { body: ['complaintId', 'complaintType'] }),
  plain('GET', '/third-party/vantiro/bbps/getPaymentFilters'),
  plain('GET', '/third-party/vantiro/bbps/getPaymentStatus', { query: ['transactionId'] }),
  plain('GET', '/third-party/vantiro/bbps/getPaymentStatusSimple', { query: ['transactionId'] }),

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

  plain('POST', '/third-party/vantiro/bbps/initiatePayment', { body: ['billDetails'] }),
  plain('POST', '/third-party/vantiro/bbps/queryTransactionByDateRange', {
    body: ['mobileNumber', 'fromDate', 'toDate'],
  }),
  plain('POST', '/third-party/vantiro/bbps/queryTransactionByReferenceId', { body: ['transactionByReferenceId'] }),

  get<UpcomingPremiums>('/third-party/vantiro/bbps/upcomingInsurancePayments', (call) => {
    const familyMemberId = memberIn(call);
    return {
      bills: duePremiums(call.account)
        // Of the others nobody knows the sum yet.
        .filter((bill) => !bill.manualFetchBillRequired && (bill.familyMemberId ?? null) === familyMemberId)
        .sort((one, other) => one.dueInDays - other.dueInDays)
        .map((bill) => ({ ...bill, dueDate: `${isoDay(bill.dueInDays)}T00:00:00` })),
    };
  }),

  plain('POST', '/third-party/vantiro/bbps/updateUserBillerAccount', { body: ['accountId', 'newAccountName'] }),
  plain('GET', '/third-party/vantiro/bbps/v2/upcomingPayments'),

  // No screen calls these.
  plain('POST', '/third-party/vantiro/payment/billDesk/createOrder'),
  plain('GET', '/third-party/vantiro/payment/billDesk/paymentResponse'),
];
