import {
  createSlice,
  type Dispatch,
  type PayloadAction,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import {
  type ApiError,
  authenticateOtpDetails,
  callGetOnboardingLatestStatusApi,
  createUserDetails,
  getOtpDetails,
} from '@/api';
import type { OnboardingAnswers, OnboardingStatus } from '@/api/types/onboarding';
import type { NewUser, OtpCheck, UserDetails } from '@/api/types/signIn';
import { INITIAL_SCREEN_MAP, PAGES_BEFORE_ACCOUNT } from '@/common/constants';
import { inTime } from '@/common/inTime';
import { endSession } from '@/common/session';
import { replaceStack } from '@/navigation/navigation';
import { COLORS } from '@/theme/theme';
import { showFailure } from '../notices';
import { forgetSaved } from '../saving';
import { type Checkouts, paymentHandlerAction } from './bills';
import { saveOnboardDetailsActions } from './onboarding';

export interface StatusBarRecord {
  dark?: boolean;
  transparent?: boolean;
  backgroundColor?: string;
}

export interface AuthState {
  type: 'loading' | 'loaded';
  /** The app is unlocked for this run. */
  phoneLoginAccess: boolean;
  isLoading: boolean;
  mobileNumber: string;
  /** Empty means signed out. */
  authToken: string;
  userDetails: UserDetails | null;
  statusBar: StatusBarRecord;
  accessKeyHelpSeen: boolean;
  gmailSkipped: boolean;
  creditCardSkipped: boolean;
  familyFlowSkipped: boolean;
  /** The onboarding page to resume at. "Home" and an empty text mean the home. */
  nextPage: string | undefined;
  onboarding: boolean;
  onboardingPro: boolean;
  couchDone: boolean;
  coachGuideFlowSync: boolean | undefined;
  appUpdateOpen: boolean;
  permissionPopupVisible: boolean;
  obInsuranceCategories: OnboardingStatus['insuranceCategories'];
  policyCount: OnboardingStatus['policyCount'];
  policySources: OnboardingStatus['policySources'];
  riskCalculatorResponse: OnboardingStatus['riskCalculatorResponse'];
  obNivoraFlow: boolean;
  isLoggedIn?: boolean;
  error?: boolean;
}

const initialState: AuthState = {
  type: 'loading',
  phoneLoginAccess: false,
  isLoading: false,
  mobileNumber: '',
  authToken: '',
  userDetails: null,
  statusBar: { dark: false, transparent: false, backgroundColor: COLORS.whiteColor },
  accessKeyHelpSeen: false,
  gmailSkipped: false,
  creditCardSkipped: false,
  familyFlowSkipped: false,
  nextPage: 'Home',
  onboarding: false,
  onboardingPro: false,
  couchDone: false,
  coachGuideFlowSync: false,
  appUpdateOpen: false,
  permissionPopupVisible: false,
  obInsuranceCategories: null,
  policyCount: null,
  policySources: null,
  riskCalculatorResponse: null,
  obNivoraFlow: false,
};

export type { UserDetails };

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    login: (state) => ({
      ...state,
      type: 'loaded',
      isLoggedIn: true,
      isLoading: false,
      error: false,
      phoneLoginAccess: true,
    }),
    logoutUser: () => initialState,
    setMobileNumber: (state, { payload }: PayloadAction<string>) => {
      state.mobileNumber = payload;
    },
    setAuthToken: (state, { payload }: PayloadAction<string>) => {
      state.authToken = payload;
      state.phoneLoginAccess = true;
    },
    setUserDetails: (state, { payload }: PayloadAction<UserDetails | null>) => {
      state.userDetails = payload;
    },
    setLocalAuth: (state, { payload }: PayloadAction<boolean>) => {
      state.phoneLoginAccess = payload;
    },
    statusBarAction: (state, { payload }: PayloadAction<StatusBarRecord>) => {
      state.statusBar = payload;
    },
    stateChange: (state, { payload }: PayloadAction<Partial<AuthState> | undefined>) => ({ ...state, ...payload }),
  },
});

export const authActions = authSlice.actions;
export const authAction = authActions;

/**
 * A user without a page to resume at goes to the home. A user without policies isn't asked more questions about them.
 */
function pageToResume({ resumePage, insuranceCategories }: Partial<OnboardingStatus>) {
  const isDone = insuranceCategories?.includes('NA') && resumePage?.startsWith('Q');
  return isDone ? 'Profile_Question' : resumePage || 'HomePage';
}

/** What the login state keeps of the onboarding status. */
export const onboardingStatus = (status: Partial<OnboardingStatus>) => ({
  nextPage: pageToResume(status),
  coachGuideFlowSync: status.coachGuideFlowSync,
  obInsuranceCategories: status.insuranceCategories,
  policyCount: status.policyCount,
  policySources: status.policySources,
  riskCalculatorResponse: status.riskCalculatorResponse,
  obNivoraFlow: !!status.riskCalculatorResponse,
});

/** Whether there is a page of the sign-up to resume at. */
export const isSigningUp = ({ nextPage = '' }: AuthState) => nextPage !== 'HomePage' && nextPage in INITIAL_SCREEN_MAP;

/** Whether the user has finished the sign-up: they have an account, and no page of the sign-up to resume at. */
export const hasSignedUp = (state: AuthState) => Boolean(state.userDetails?.userToken) && !isSigningUp(state);

/**
 * Whether another phone has created the account: the server has gone on to a later page, and this phone has no record of
 * it. The record comes only with a sign-in, which stores the later page too. So nobody is asked for one twice in a row.
 */
export const isCreatedElsewhere = ({ userDetails, nextPage: here = '' }: AuthState, there: string) =>
  !userDetails?.userToken && here in PAGES_BEFORE_ACCOUNT && !(there in PAGES_BEFORE_ACCOUNT);

/** Stores the number of a sign-in that has begun. While a user is signed in, their number stays. */
export const setUserMobileNumber = (mobileNumber: string) => (dispatch: Dispatch, getState: () => SignUpState) => {
  if (!getState().authState.authToken) dispatch(authActions.setMobileNumber(mobileNumber));
};

export const resetNextPage = (nextPage: string) => (dispatch: Dispatch) => {
  dispatch(authActions.stateChange({ nextPage }));
};

/** Asks for a one-time password. Half a minute without an answer gives nothing, and the user may ask again. */
export const getOtpValue = (mobileNumber: string) => () => inTime(getOtpDetails(mobileNumber));

interface SignUpState {
  authState: AuthState;
  saveOnboardDetails: { data: OnboardingAnswers | null };
  paymentHandlerState: { checkouts: Checkouts };
}

/**
 * Left over from earlier sessions, and put back only if the same mobile number signs in again: the payments without a
 * known result, and the answers of the sign-up, as the last one may not have been saved.
 */
const unfinished = new Map<string, { answers: OnboardingAnswers | null; checkouts: Checkouts }>();

/**
 * Signs in with the one-time password, and rejects if that fails. Nothing is stored before the onboarding status has
 * come as well. An accepted code ends an earlier session. Each sign-in starts with an empty store, because one person
 * must not see the data of another. If `isAwaited` gives false by then, the user isn't signed in.
 */
export const authenticateOtpValue =
  (signIn: OtpCheck, isAwaited = () => true) =>
  async (dispatch: ThunkDispatch<SignUpState, undefined, UnknownAction>, getState: () => SignUpState) => {
    dispatch(authActions.stateChange({ nextPage: '' }));
    const reply = await authenticateOtpDetails(signIn);
    const { userDetails, authToken } = reply.data?.data ?? {};
    if (!authToken) throw { message: 'Something went wrong' } satisfies ApiError;
    let status: Awaited<ReturnType<typeof callGetOnboardingLatestStatusApi>>;
    try {
      status = await callGetOnboardingLatestStatusApi(signIn.mobileNumber, true);
    } catch (reason) {
      if (isAwaited() && getState().authState.authToken) dispatch(logout(false));
      throw reason;
    }
    if (!isAwaited()) return reply;
    // An update that is offered at the start waits for the sign-in.
    const { appUpdateOpen } = getState().authState;
    // No `await` from here on, or screens would be drawn between the logout and the sign-in, and the open one would go.
    dispatch(logout(false));
    // In one change, because the routes, the lock and the first page depend on several of these fields.
    dispatch(
      authActions.stateChange({
        userDetails,
        authToken,
        mobileNumber: signIn.mobileNumber,
        phoneLoginAccess: true,
        appUpdateOpen,
        ...onboardingStatus(status.data?.data ?? {}),
      }),
    );
    const { answers, checkouts } = unfinished.get(signIn.mobileNumber) ?? {};
    if (answers) dispatch(saveOnboardDetailsActions.giveAnswer(answers));
    if (checkouts) dispatch(paymentHandlerAction.stateChange({ checkouts }));
    return reply;
  };

export const createUserValue = (user: NewUser) => async (dispatch: Dispatch) => {
  try {
    const reply = await createUserDetails(user);
    if (reply.status === 200) dispatch(authActions.setUserDetails(reply.data.data));
    else showFailure(reply);
    return reply;
  } catch {
    return undefined;
  }
};

/** Ends the session. After this, none of its calls can store anything. With `toIntro` the intro slides open. */
export const logout = (toIntro: boolean) => (dispatch: Dispatch, getState: () => SignUpState) => {
  const { authState, saveOnboardDetails, paymentHandlerState } = getState();
  if (authState.authToken) {
    const answers = authState.userDetails?.userToken ? null : saveOnboardDetails.data;
    unfinished.set(authState.mobileNumber, { answers, checkouts: paymentHandlerState.checkouts });
  }
  endSession();
  if (toIntro) replaceStack('InitialCarouselScreen');
  dispatch(authActions.logoutUser());
  forgetSaved();
};

export const userSignout = () => logout(false);
