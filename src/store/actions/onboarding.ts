import { callGetOnboardingLatestStatusApi, callOnboardNivoraCalcApi, callUpdateOnboardSkipApi } from '@/api';
import { askToSignIn } from '@/api/connection';
import { ask } from '@/api/early';
import { latest } from '@/common/session';
import { openHome } from '@/navigation/navigation';
import { store } from '..';
import { type AuthState, authAction, hasAccountAt, hasSignedUp, onboardingStatus } from '../slices/auth';
import { dispatch, request } from './request';

/** Whether another phone has created the account. Its record comes only with a sign-in, so the session ends here. */
function endIfCreated(page: string | undefined) {
  if (store.getState().authState.userDetails?.userToken || !hasAccountAt(page)) return false;
  askToSignIn();
  return true;
}

function askStatus() {
  const { userDetails, mobileNumber } = store.getState().authState;
  // The number of the signed-in user comes first: another number may have been typed since, without signing in.
  return ask(callGetOnboardingLatestStatusApi, userDetails?.mobileNumber || mobileNumber);
}

/** For a return to the app during the sign-up. If another phone has finished it meanwhile, the home opens. */
export const checkSignUp = () =>
  request(askStatus(), (status) => {
    const nextPage = status?.resumePage;
    if (endIfCreated(nextPage) || nextPage !== 'HomePage') return;
    dispatch(authAction.stateChange({ nextPage }));
    openHome();
  });

/** After a failure, a user who hasn't finished the sign-up starts at the intro. The others go to their home. */
export const asyncGetOnboardingLatestStatusAction = () =>
  request(
    askStatus(),
    (status) => {
      // Without a record there is no page to resume at. The other data about the user stays.
      if (!status) return dispatch(authAction.stateChange({ nextPage: onboardingStatus({}).nextPage }));
      if (endIfCreated(status.resumePage)) return;
      const { visitSsoUrl, wellnessEnabled } = status;
      const userDetails = { ...store.getState().authState.userDetails, visitSsoUrl, wellnessEnabled };
      dispatch(authAction.stateChange({ ...onboardingStatus(status), userDetails }));
    },
    () => {
      if (!hasSignedUp(store.getState().authState))
        dispatch(authAction.stateChange({ nextPage: 'Onboarding_3_Carsousel' }));
    },
  );

type SkipFlags = Partial<Pick<AuthState, 'gmailSkipped' | 'coachGuideFlowSync'>>;

export const asyncUpdateSkipsAction = (flags: SkipFlags) =>
  request(callUpdateOnboardSkipApi(flags), () => dispatch(authAction.stateChange(flags)));

const riskReport = latest();

export function asyncGetOnboardNivoraCalAction(answers: Record<string, unknown>, nivoraSkip?: boolean) {
  const isLatest = riskReport();
  return request(callOnboardNivoraCalcApi(answers, { onBoardingFlow: true, nivoraSkip }), (riskCalculatorResponse) => {
    if (isLatest()) dispatch(authAction.stateChange({ riskCalculatorResponse }));
  });
}
