import { plain } from '../http';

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
  plain('GET', '/third-party/vantiro/bbps/getPolicyRenewalStatus', { query: ['policyId'] }),
  plain('POST', '/third-party/vantiro/bbps/initiatePayment', { body: ['billDetails'] }),
  plain('POST', '/third-party/vantiro/bbps/queryTransactionByDateRange', {
    body: ['mobileNumber', 'fromDate', 'toDate'],
  }),
  plain('POST', '/third-party/vantiro/bbps/queryTransactionByReferenceId', { body: ['transactionByReferenceId'] }),
  plain('GET', '/third-party/vantiro/bbps/upcomingInsurancePayments'),
  plain('POST', '/third-party/vantiro/bbps/updateUserBillerAccount', { body: ['accountId', 'newAccountName'] }),
  plain('GET', '/third-party/vantiro/bbps/v2/upcomingPayments'),

  // No screen calls these.
  plain('POST', '/third-party/vantiro/payment/billDesk/createOrder'),
  plain('GET', '/third-party/vantiro/payment/billDesk/paymentResponse'),
];
