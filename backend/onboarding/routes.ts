import type {
  OnboardingAnswers,
  OnboardingProgress,
  OnboardingQuestions,
  OnboardingStatus,
  SkipFlags,
  SourceChoiceContent,
} from '../../src/api/types/onboarding';
import { questions, sourceChoice } from '../home/onboarding';
import { get, plain, post, Refusal } from '../http';
import { wellness } from '../signIn/routes';
import type { Account } from '../state';

const pages = [
  'OTPSubmitted_Success',
  'BuildPortfolio_Page',
  'Q1_Type_of_Insurance',
  'Q2_Number_of_policy',
  'Q3_Document_Source',
  'Profile_Question',
  'SyncSource_Page',
  'RiskAnalyser_Landing_Page',
  'RiskAnalyser_Q1',
  'RiskAnalyser_Q2',
  'RiskAnalyser_Q3',
  'RiskAnalyser_Q4',
  'RiskAnalyser_Q5',
  'Nivora_Report_Page',
  'HotLeads_Page',
  'HomePage',
  'Homepage',
  'Home',
];

const answersOf = ({ onboarding }: Account): OnboardingAnswers => ({
  insuranceCategories: onboarding.insuranceCategories ?? null,
  policyCount: onboarding.policyCount ?? null,
  policySources: onboarding.policySources ?? null,
});

/** The page at which a user who has reached `dropPage` goes on. */
function resumePageAt(dropPage: string, { userToken, onboarding }: Account) {
  // Once the account exists, its form must not open again: it would create the account a second time.
  if (dropPage === 'Profile_Question' && userToken) return 'SyncSource_Page';
  // A user who has skipped the questions has no report, so the next page is the offer after it.
  if (dropPage === 'Nivora_Report_Page' && !onboarding.riskReport) return 'HotLeads_Page';
  // The app names this page when it is left for the home.
  return dropPage === 'HotLeads_Page' ? 'HomePage' : dropPage;
}

export const onboarding = [
  get<OnboardingQuestions>('/catalog/onboardingQuestions', () => ({ questions })),

  post<OnboardingAnswers, OnboardingProgress>(
    '/user/vantiro/saveOnBoardingDetails',
    ({ account, body: { dropPage, question, answers } }) => {
      const asked = questions.find(({ name }) => name === question);
      if (question && !asked) throw new Refusal(400, `The question "${question}" is unknown.`);
      const unknown =
        asked && answers?.find((answer) => !asked.options?.some(({ value }) => String(value) === String(answer)));
      if (unknown !== undefined) throw new Refusal(400, `"${unknown}" is no answer to this question.`);
      if (asked) Object.assign(account.onboarding, { [asked.name]: answers ?? null });
      // The home asks some of the questions again. A user who has reached it stays there.
      const isDone = account.onboarding.resumePage === 'HomePage';
      if (pages.includes(dropPage) && !isDone) account.onboarding.resumePage = resumePageAt(dropPage, account);
      return answersOf(account);
    },
    { body: ['mobileNumber', 'dropPage'] },
  ),

  // Requested right after the check of the one-time password. The app has no token yet, so the number identifies the
  // user.
  get<OnboardingStatus>(
    '/user/vantiro/resumeJourneyDetails',
    ({ state, query: { mobileNumber } }) => {
      const account = state.accounts[mobileNumber!];
      if (!account) return { resumePage: 'OTPSubmitted_Success', ...wellness };
      const { resumePage, coachGuideFlowSync, riskReport } = account.onboarding;
      return { ...answersOf(account), resumePage, coachGuideFlowSync, riskCalculatorResponse: riskReport, ...wellness };
    },
    { open: true, query: ['mobileNumber'] },
  ),

  post<SkipFlags, SkipFlags>('/user/vantiro/onBoardFlow', ({ account, body }) => {
    for (const flag of ['gmailSkipped', 'coachGuideFlowSync'] as const) {
      if (typeof body[flag] === 'boolean') account.onboarding[flag] = body[flag];
    }
    const { gmailSkipped, coachGuideFlowSync } = account.onboarding;
    return { gmailSkipped, coachGuideFlowSync };
  }),

  post<SourceChoiceContent, { sourceList?: string[] | null }>(
    '/user/vantiro/policyUploadRE',
    ({ body: { sourceList } }) => sourceChoice(sourceList ?? []),
  ),

  // No screen calls it.
  plain('GET', '/catalog/vantiro/staticData/onBoardData', { open: true }),
];
