import type { CreditOtpSent, CreditScoreReport, CreditUser } from '../../src/api/types/creditScore';
import { get, post, Refusal } from '../http';
import { isCode, sendCode } from '../sessions';
import { refusals } from './refusals';
import { askFor, fetchReport, refresh, reportOf } from './rules';

export const creditScore = [
  get<CreditScoreReport>(
    '/third-party/vantiro/creditScore',
    ({ account, headers }) => {
      if (headers.enablerefreshbutton === 'true') refresh(account);
      return reportOf(account);
    },
    { headers: ['enablerefreshbutton'] },
  ),

  post<CreditOtpSent, CreditUser>(
    '/third-party/vantiro/creditScore/triggerOtp',
    ({ state, account, body: { pan, mobileNumber = '', consentCreditReportFetch } }) => {
      sendCode(state, askFor(account, { pan, mobileNumber, consentCreditReportFetch }));
      return { mobileNumber };
    },
    { body: ['pan', 'consentCreditReportFetch'] },
  ),

  post<CreditScoreReport, { otp: string }>(
    '/third-party/vantiro/creditScore/verifyOtp',
    ({ state, account, body: { otp } }) => {
      const to = reportOf(account).userData?.mobileNumber || account.mobileNumber;
      if (!isCode(state, to, otp)) throw new Refusal(400, refusals.wrongCode);
      fetchReport(account);
      return reportOf(account);
    },
    { body: ['otp'] },
  ),
];
