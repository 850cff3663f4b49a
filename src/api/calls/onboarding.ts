import { at } from '../address';
import { get, orReject, post } from '../endpointClients';
import { ONBOARD_LATEST_STATUS_API, ONBOARD_NIVORA_CAL_PATH, ONBOARD_SKIP_UPDATE_API } from '../paths';
import { serviceClient } from '../serviceClient';
import type {
  IntroSlide,
  OnboardingAnswers,
  OnboardingProgress,
  OnboardingQuestions,
  OnboardingStatus,
  SkipFlags,
  SourceChoiceContent,
} from '../types/onboarding';
import type { CalculatorReport, OnboardingCalculation } from '../types/riskCalculator';

export const getOnboardDataDetails = () => get<IntroSlide[]>('onBoardClient', '/staticData/onBoardData');

/** Rejects on a failure. */
export const onBoardQuesionCalling = () =>
  orReject.get<OnboardingQuestions>('onBoardQuesionClient', '/onboardingQuestions');

export const SaveOnboardData = (progress: OnboardingProgress) =>
  post<OnboardingAnswers>('SaveOnBoardDetails', '/saveOnBoardingDetails', progress);

export const ResumeJourneyDetails = (mobileNumber: string) =>
  get<OnboardingStatus>('resumeJourneyOnboard', at`/resumeJourneyDetails?mobileNumber=${mobileNumber}`);

export const policyUploadReCalling = (sources: { sourceList: string[] }) =>
  post<SourceChoiceContent>('policyUploadRe', '/policyUploadRE', sources);

export const nivoraOnBoardCalling = (answers: OnboardingCalculation) =>
  post<CalculatorReport>('fetchLastReport', '/calculate', answers, {
    params: { onBoardingFlow: true, nivoraSkip: answers.nivoraSkip },
  });

export const callUpdateOnboardSkipApi = (flags: SkipFlags) =>
  serviceClient.post<unknown>(ONBOARD_SKIP_UPDATE_API(), flags);

/** During a sign-in, only the number identifies the user: a session that is still held may be another user's. */
export const callGetOnboardingLatestStatusApi = (mobileNumber: string, isSigningIn = false) =>
  serviceClient.get<OnboardingStatus>(ONBOARD_LATEST_STATUS_API(), { params: { mobileNumber }, isOpen: isSigningIn });

export const callOnboardNivoraCalcApi = (
  answers: OnboardingCalculation,
  params: { onBoardingFlow: boolean; nivoraSkip?: boolean },
) => serviceClient.post<CalculatorReport>(ONBOARD_NIVORA_CAL_PATH(), answers, { params });
