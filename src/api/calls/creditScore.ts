import { CREDIT_SCORE_TRIGGER_OTP_PATH, CREDIT_SCORE_VERIFY_OTP_PATH, GET_CREDIT_SCORE_MAIN_PATH } from '../paths';
import { serviceClient } from '../serviceClient';
import type { CreditOtpSent, CreditScoreReport, CreditUser } from '../types/creditScore';

/** With `refresh` the bureau is asked for a new report. */
export const callGetScoreMainApi = (refresh = false) =>
  serviceClient[refresh ? 'get' : 'load']<CreditScoreReport>(GET_CREDIT_SCORE_MAIN_PATH(), {
    headers: { enableRefreshButton: refresh },
    needs: [],
  });

export const callCreditScoreTriggerOTPApi = (user: CreditUser) =>
  serviceClient.post<CreditOtpSent>(CREDIT_SCORE_TRIGGER_OTP_PATH(), user);

export const callCreditScoreVerifyOTPApi = (code: { otp: string }) =>
  serviceClient.post<CreditScoreReport>(CREDIT_SCORE_VERIFY_OTP_PATH(), code, { needs: [] });
