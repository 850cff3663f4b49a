import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api';
import type { OnboardingAnswers, OnboardingProgress } from '@/api/types/onboarding';
import { body, bodyData, fetcher, plainFailure, type Thunk, wrappingFetcher } from '../fetcher';
import {
  type BodyOf,
  type DataOf,
  fetchSlice,
  loader,
  type Reason,
  stepsOf,
  triple,
  type Wrapped,
} from '../fetchSlice';
import { showFailure } from '../notices';

export const referFriendSlice = fetchSlice<Wrapped<BodyOf<typeof api.referFriendDetails>>>()(
  'ReferFriend',
  loader('getReferFriendContent'),
  { stamp: true, keepError: true },
);
export const referFriendSliceActions = referFriendSlice.actions;
export const getReferFriendValue = wrappingFetcher(referFriendSlice, api.referFriendDetails, body, {
  refused: showFailure,
});

export const onBoardDataSlice = fetchSlice<Wrapped<BodyOf<typeof api.getOnboardDataDetails>>>()(
  'OnboardData Details',
  loader('onboardDataDetails'),
  { keepError: true },
);
export const OnboardDataDetailsActions = onBoardDataSlice.actions;
export const getOnboardDataValue = wrappingFetcher(onBoardDataSlice, api.getOnboardDataDetails, body);

type PrivacyText = DataOf<typeof api.getPrivacyPolicyDetails> | '' | null;
type TermsText = DataOf<typeof api.getTermsDetails> | '' | null;

/** Has the same name as the slice above, so loading and failure always change both. */
export const privacyPolicySlice = createSlice({
  name: 'OnboardData Details',
  initialState: {
    type: 'Privacy & Terms policy',
    privacyPolicy: '' as PrivacyText,
    termsPolicy: '' as TermsText,
    isLoading: false,
    error: null as Wrapped<Reason> | null,
  },
  reducers: {
    privacyPolicyDetails: (state, { payload }: PayloadAction<PrivacyText>) => {
      state.privacyPolicy = payload;
      state.isLoading = false;
    },
    termsPolicyDetails: (state, { payload }: PayloadAction<TermsText>) => {
      state.termsPolicy = payload;
      state.isLoading = false;
    },
    loader: (state) => {
      state.isLoading = true;
    },
    error: (state, { payload }: PayloadAction<Wrapped<Reason>>) => {
      state.isLoading = false;
      state.error = payload;
    },
  },
});
export const privacyPolicyActions = privacyPolicySlice.actions;

const { loader: loading, privacyPolicyDetails, termsPolicyDetails, error } = privacyPolicyActions;
export const getPrivacyPolicyValue = fetcher(
  { steps: stepsOf(loading, privacyPolicyDetails, error) },
  api.getPrivacyPolicyDetails,
  bodyData,
  { wrapFailure: true },
);
export const getTermsPolicyValue = fetcher(
  { steps: stepsOf(loading, termsPolicyDetails, error) },
  api.getTermsDetails,
  bodyData,
  { wrapFailure: true },
);

export const intialOnBoardIndexSlice = createSlice({
  name: 'Intial Index',
  initialState: { intialIndex: 0 },
  reducers: {
    setIntialIndex: (state, { payload }: PayloadAction<number>) => {
      state.intialIndex = payload;
    },
  },
});
export const setIntialIndex = intialOnBoardIndexSlice.actions.setIntialIndex;

export const onBoardQuestionSlice = fetchSlice<DataOf<typeof api.onBoardQuesionCalling>>()(
  'OnBoardQuestion',
  triple('onBoardQuestion'),
);
export const onBoardQuestionActions = onBoardQuestionSlice.actions;

/** Rejects if its call does. The question screens then offer "Retry". */
export const onBoardQuestionApi =
  (): Thunk<Awaited<ReturnType<typeof api.onBoardQuesionCalling>>> => async (dispatch) => {
    const current = onBoardQuestionSlice.steps.begin();
    dispatch(onBoardQuestionActions.onBoardQuestionLoading());
    try {
      const reply = await api.onBoardQuesionCalling();
      if (current()) dispatch(onBoardQuestionActions.onBoardQuestionSuccess(bodyData(reply)));
      return reply;
    } catch (reason) {
      if (current()) dispatch(onBoardQuestionActions.onBoardQuestionFailure(plainFailure(reason)));
      throw reason;
    }
  };

export const saveOnboardDetailsSlice = fetchSlice<OnboardingAnswers>()(
  'SaveOnboardDetails',
  triple('saveOnboardDetails'),
  {},
  {
    operations: {
      giveAnswer: (state, { payload }: PayloadAction<OnboardingAnswers>) => {
        state.data = { ...state.data, ...payload };
      },
      // Null means that the server never got an answer to this question. The stored answer stays.
      saveOnboardDetailsSuccess: (state, { payload }: PayloadAction<OnboardingAnswers | null>) => {
        const saved = Object.entries(payload ?? {}).filter(([, answers]) => answers !== null);
        if (payload) state.data = { ...state.data, ...Object.fromEntries(saved) };
        state.isLoading = false;
        state.error = null;
      },
    },
  },
);
export const saveOnboardDetailsActions = saveOnboardDetailsSlice.actions;
/** An answer is stored at once. The server's record replaces it once the server has saved it. */
export const saveOnboardDetailsApi =
  (progress: OnboardingProgress): Thunk<Awaited<ReturnType<typeof api.SaveOnboardData>>> =>
  async (dispatch) => {
    const { begin, loading, success, failure } = saveOnboardDetailsSlice.steps;
    const current = begin();
    const { question, answers } = progress;
    if (question) dispatch(saveOnboardDetailsActions.giveAnswer({ [question]: answers }));
    dispatch(loading());
    const reply = await api.SaveOnboardData(progress);
    if (!current()) return reply;
    const isSaved = reply.status === 200 && reply.data?.status === 1;
    dispatch(isSaved ? success(bodyData(reply)) : failure(reply.data?.message ?? reply.message));
    return reply;
  };

export const nivoraOnBoardSlice = fetchSlice<Wrapped<DataOf<typeof api.nivoraOnBoardCalling> | null>>()(
  'NivoraOnBoard',
  triple('nivoraOnBoard'),
);
export const nivoraOnBoardActions = nivoraOnBoardSlice.actions;
export const nivoraOnBoardApi = wrappingFetcher(nivoraOnBoardSlice, api.nivoraOnBoardCalling, bodyData);

export const resumeJourneySlice = fetchSlice<DataOf<typeof api.ResumeJourneyDetails>>()(
  'ResumeJourney',
  triple('resumeJourney'),
);
export const resumeJourneyActions = resumeJourneySlice.actions;
export const resumeJourneyApi = fetcher(resumeJourneySlice, api.ResumeJourneyDetails, bodyData);

export const policyUploadReSlice = fetchSlice<Wrapped<DataOf<typeof api.policyUploadReCalling> | null>>()(
  'PolicyUploadRe',
  triple('policyUploadRe'),
);
export const policyUploadReActions = policyUploadReSlice.actions;
export const policyUploadReApi = wrappingFetcher(policyUploadReSlice, api.policyUploadReCalling, bodyData);
