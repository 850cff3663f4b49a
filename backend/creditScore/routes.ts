import { plain } from '../http';

export const creditScore = [
  plain('GET', '/third-party/vantiro/creditScore', { headers: ['enablerefreshbutton'] }),
  plain('POST', '/third-party/vantiro/creditScore/triggerOtp', { body: ['pan', 'consentCreditReportFetch'] }),
  plain('POST', '/third-party/vantiro/creditScore/verifyOtp', { body: ['otp'] }),
];
