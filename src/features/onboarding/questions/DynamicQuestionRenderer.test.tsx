import { act, fireEvent, screen } from '@testing-library/react-native';
import { onBoardQuesionCalling, SaveOnboardData } from '@/api';
import { reply } from '@/api/testReply';
import type { OnboardingAnswers, OnboardingQuestion } from '@/api/types/onboarding';
import { goBack } from '@/navigation/back';
import { action, saveOnboardDetailsActions, store } from '@/store';
import { resetStore } from '@/store/actions';
import { openRoutes, openStack } from '@/ui/testStack';
import { DynamicQuestionRenderer } from './DynamicQuestionRenderer';

jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  onBoardQuesionCalling: jest.fn(),
  SaveOnboardData: jest.fn(),
}));

const question = (name: OnboardingQuestion['name'], ...values: (string | number)[]): OnboardingQuestion => ({
  name,
  type: name,
  title: name,
  options: values.map((value) => ({ value, label: String(value) })),
});
const questions = [
  question('insuranceCategories', 'Health', 'Motor', 'NA'),
  question('policyCount', 1, 3),
  question('policySources', 'Gmail', 'PDF', 'NA'),
];
const save = jest.mocked(SaveOnboardData);

const start = async (nextPage: string, saved?: OnboardingAnswers) => {
  store.dispatch(action.authAction.stateChange({ mobileNumber: '9876543210', nextPage }));
  if (saved) store.dispatch(saveOnboardDetailsActions.saveOnboardDetailsSuccess(saved));
  await openStack(
    { Achor: undefined, BuildPersonalizePortfolio: DynamicQuestionRenderer, UserDetailsSignUp: undefined },
    [{ name: 'Achor' }, { name: 'BuildPersonalizePortfolio' }],
  );
};
// A handler's promise must not be waited for: it may end later in the test.
const press = (name: string) => act(async () => void fireEvent.press(screen.getByLabelText(name)));
const shown = () => screen.getByRole('heading').props.children;
const back = () => act(async () => void goBack());
const sent = () => save.mock.calls.map(([{ dropPage, question, answers }]) => [dropPage, question, answers]);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  resetStore();
  jest.mocked(onBoardQuesionCalling).mockReset().mockResolvedValue(reply({ questions }));
  save.mockReset().mockResolvedValue(reply(null));
});
afterEach(() => jest.useRealTimers());

test('saves each answer in the order of choosing, also when a save fails, and opens the form', async () => {
  await start('OTPSubmitted_Success');
  await press('Motor');
  await press('Health');
  save.mockResolvedValueOnce({ message: 'Network Error' } as never);
  await press('Continue');
  await press('1');
  expect(screen.getByText('Policy count does not match with policy type')).toBeTruthy();
  await press('Continue');
  expect(shown()).toBe('policyCount');
  await press('3');
  await press('Continue');
  await press('Gmail');
  await press('Continue');
  expect(sent()).toEqual([
    ['Q1_Type_of_Insurance', 'insuranceCategories', ['Motor', 'Health']],
    ['Q2_Number_of_policy', 'policyCount', [3]],
    ['Q3_Document_Source', 'policySources', ['Gmail']],
  ]);
  expect(openRoutes()).toEqual(['Achor', 'BuildPersonalizePortfolio', 'UserDetailsSignUp']);
});

test.each([
  ['no policy', 'Q1_Type_of_Insurance', {}, ['NA'], ['Q3_Document_Source', 'insuranceCategories', ['NA']]],
  ['sources forgotten', 'Q3_Document_Source', {}, ['NA'], ['Q3_Document_Source', 'policySources', ['NA']]],
  [
    'sources forgotten earlier',
    'Q2_Number_of_policy',
    { insuranceCategories: ['Health'], policyCount: [1], policySources: ['NA'] },
    [],
    ['Q2_Number_of_policy', 'policyCount', [1]],
  ],
])('%s: one save ends the questions', async (_, page, saved, taps, expected) => {
  await start(page, saved);
  for (const name of taps) await press(name);
  await press('Continue');
  expect(sent()).toEqual([expected]);
  expect(openRoutes()?.at(-1)).toBe('UserDetailsSignUp');
});

test.each([
  ['BuildPortfolio_Page', 'insuranceCategories'],
  ['Q1_Type_of_Insurance', 'insuranceCategories'],
  ['Q2_Number_of_policy', 'policyCount'],
  ['Q3_Document_Source', 'policySources'],
])('%s resumes at %s', async (page, name) => {
  await start(page);
  expect(shown()).toBe(name);
});

test('a question that the server sends without its options is left out', async () => {
  const broken = { ...question('policyCount'), options: null } as never;
  jest.mocked(onBoardQuesionCalling).mockResolvedValue(reply({ questions: [broken, ...questions] }));
  await start('Q1_Type_of_Insurance');
  expect(shown()).toBe('insuranceCategories');
});

test('on another phone the answers come with the sign-in', async () => {
  store.dispatch(action.authAction.stateChange({ obInsuranceCategories: ['Health', 'Motor'], policyCount: [1] }));
  await start('Q2_Number_of_policy');
  expect(screen.getByRole('radio', { name: '1', checked: true })).toBeTruthy();
  expect(screen.getByText('Policy count does not match with policy type')).toBeTruthy();
  await back();
  expect(screen.getByRole('checkbox', { name: 'Motor', checked: true })).toBeTruthy();
});

test('a later answer about the page moves nobody', async () => {
  await start('Q3_Document_Source');
  await act(async () => void store.dispatch(action.authAction.stateChange({ nextPage: 'Q2_Number_of_policy' })));
  expect(shown()).toBe('policySources');
});

test.each([
  ['is refused', reply(null, 0)],
  ['fails', { message: 'Network Error' } as never],
])('an answer whose save %s is held all the same, beside the earlier ones', async (_, outcome) => {
  await start('Q1_Type_of_Insurance', { insuranceCategories: ['Health'], policySources: ['Gmail'] });
  save.mockResolvedValue(outcome);
  await press('NA');
  await press('Continue');
  expect(store.getState().saveOnboardDetails.data).toEqual({ insuranceCategories: ['NA'], policySources: ['Gmail'] });
});

test('going back keeps the answers, also from a save that is still under way', async () => {
  await start('Q2_Number_of_policy', { insuranceCategories: ['Health'] });
  await press('1');
  let finish = () => {};
  save.mockReturnValueOnce(new Promise((resolve) => (finish = () => resolve(reply({ policyCount: [3] })))));
  await press('Continue');
  await back();
  expect(shown()).toBe('insuranceCategories');
  await act(async () => finish());
  expect(shown()).toBe('insuranceCategories');
  expect(screen.getByRole('checkbox', { name: 'Health', checked: true })).toBeTruthy();
  await press('Continue');
  expect(screen.getByRole('radio', { name: '1', checked: true })).toBeTruthy();
  await back();
  await back();
  expect(openRoutes()).toEqual(['Achor']);
});

test.each([
  ['don’t come', () => Promise.reject({ message: 'Network Error' })],
  ['can’t be read', () => Promise.resolve(reply({}))],
])('questions that %s are asked for again', async (_, answer) => {
  jest.mocked(onBoardQuesionCalling).mockImplementationOnce(answer);
  await start('OTPSubmitted_Success');
  await act(async () => fireEvent.press(screen.getByText('Retry')));
  expect(shown()).toBe('insuranceCategories');
});
