import { callGetOnboardingLatestStatusApi, callOnboardNivoraCalcApi, callUpdateOnboardSkipApi } from '@/api';
import { askToSignIn } from '@/api/connection';
import { ask } from '@/api/early';
import { latest } from '@/common/session';
import { openHome } from '@/navigation/navigation';
import { store } from '..';
import {
  type AuthState,
  authAction,
  hasSignedUp,
  isCreatedElsewhere,
  isSigningUp,
  onboardingStatus,
} from '../slices/auth';
import { dispatch, request } from './request';

/**
 * Asks where the sign-up stands, at the start and on a return to the app. If another phone has gone on with it, a new
 * sign-in or the home may follow. After a failure, a user who hasn't finished the sign-up starts at the intro. The others
 * go to their home.
 */
export const asyncGetOnboardingLatestStatusAction = () => {
  const { userDetails, mobileNumber } = store.getState().authState;
  return request(
    // The number of the signed-in user comes first: another number may have been typed since, without signing in.
    ask(callGetOnboardingLatestStatusApi, userDetails?.mobileNumber || mobileNumber),
    (status) => {
      // Without a record there is no page to resume at. The other data about the user stays.
      if (!status) return dispatch(authAction.stateChange({ nextPage: onboardingStatus({}).nextPage }));
      const { authState } = store.getState();
      const resumed = onboardingStatus(status);
      if (isCreatedElsewhere(authState, resumed.nextPage)) return askToSignIn();
      const { visitSsoUrl, wellnessEnabled } = status;
      const userDetails = { ...authState.userDetails, visitSsoUrl, wellnessEnabled };
      dispatch(authAction.stateChange({ ...resumed, userDetails }));
      if (!hasSignedUp(authState) && hasSignedUp(store.getState().authState)) openHome();
    },
    () => {
      if (isSigningUp(store.getState().authState))
        dispatch(authAction.stateChange({ nextPage: 'Onboarding_3_Carsousel' }));
    },
  );
};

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
