import { openResumePage } from '@/features/onboarding/signIn/resumePage';
import { openHome, replaceStack } from '@/navigation/navigation';
import { action, store } from '@/store';
import { firstRoute } from './firstRoute';

jest.mock('@/navigation/navigation');
jest.mocked(openHome).mockImplementation(() => {
  replaceStack('Dashboard');
  return true;
});

test.each([
  // The page saved last, the route after a sign-in, and the route at the next start.
  ['OTPSubmitted_Success', 'Achor', 'Achor'],
  ['BuildPortfolio_Page', 'Achor', 'Achor'],
  ['Onboarding_3_Carsousel', 'Achor', 'InitialCarouselScreen'],
  ['Q1_Type_of_Insurance', 'BuildPersonalizePortfolio', 'BuildPersonalizePortfolio'],
  ['Q2_Number_of_policy', 'BuildPersonalizePortfolio', 'BuildPersonalizePortfolio'],
  ['Q3_Document_Source', 'BuildPersonalizePortfolio', 'BuildPersonalizePortfolio'],
  ['Profile_Question', 'UserDetailsSignUp', 'UserDetailsSignUp'],
  ['SyncSource_Page', 'NewPolicyUpload', 'NewPolicyUpload'],
  ['RiskAnalyser_Landing_Page', 'NivoraScreen', 'NivoraScreen'],
  ['RiskAnalyser_Q1', 'NivoraScreen', 'NivoraScreen'],
  ['RiskAnalyser_Q5', 'NivoraScreen', 'NivoraScreen'],
  ['Nivora_Report_Page', 'NivoraReportOnboard', 'NivoraReportOnboard'],
  ['HotLeads_Page', 'LeadReport', 'LeadReport'],
  ['HomePage', 'Dashboard', 'Dashboard'],
  ['Homepage', 'Dashboard', 'Dashboard'],
  ['Home', 'Dashboard', 'Dashboard'],
  ['', 'Dashboard', 'Dashboard'],
  ['a page of a later version', 'Dashboard', 'Dashboard'],
])('onboarding that stands at "%s" goes on at %s, and at a start at %s', (nextPage, atSignIn, atStart) => {
  openResumePage(nextPage);
  expect(jest.mocked(replaceStack).mock.lastCall?.[0]).toBe(atSignIn);
  store.dispatch(action.authAction.stateChange({ authToken: 'token', nextPage }));
  expect(firstRoute()).toBe(atStart);
});
