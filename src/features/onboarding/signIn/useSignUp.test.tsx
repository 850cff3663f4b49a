import { act } from '@testing-library/react-native';
import { createUserDetails, SaveOnboardData } from '@/api';
import { appNotification } from '@/api/appNotification';
import { reply } from '@/api/testReply';
import { analyticsService } from '@/platform/services';
import { action, saveOnboardDetailsActions, store } from '@/store';
import { resetStore } from '@/store/actions';
import { openRoutes, openStack } from '@/ui/testStack';
import type { Details } from './detailsForm';
import { useSignUp } from './useSignUp';

jest.mock('@/api/appNotification');
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  createUserDetails: jest.fn(),
  SaveOnboardData: jest.fn(),
}));

const create = jest.mocked(createUserDetails);
const save = jest.mocked(SaveOnboardData);
const details: Details = { name: 'Asha Rao', email: 'asha.rao@mail.example', dob: '01/07/1985' };

let form: ReturnType<typeof useSignUp>;
function Form() {
  form = useSignUp();
  return null;
}

const start = async (insuranceCategories: string[] | null) => {
  store.dispatch(action.authAction.stateChange({ mobileNumber: '9876543210', authToken: 'token' }));
  store.dispatch(saveOnboardDetailsActions.saveOnboardDetailsSuccess({ insuranceCategories }));
  await openStack(
    { UserDetailsSignUp: Form, NewPolicyUpload: undefined, Dashboard: undefined, NivoraScreen: undefined },
    [{ name: 'UserDetailsSignUp' }],
  );
};
const signUp = (changed: Partial<Details> = {}) => act(() => form.signUp({ ...details, ...changed }));

beforeEach(() => {
  jest.clearAllMocks();
  resetStore();
  create.mockResolvedValue(reply({ userToken: 'u' }));
  // As the back-end does: the reply to this save holds no answers.
  save.mockResolvedValue(reply(null));
});
afterEach(() => jest.restoreAllMocks());

test.each([
  [['Health'], 'Homepage', 'Profile_Question', 'NewPolicyUpload'],
  [null, 'Journey_RA', 'Profile_Question', 'NewPolicyUpload'],
  [['NA'], 'Homepage', 'HomePage', 'Dashboard'],
  [['NA'], 'Journey_RA', 'RiskAnalyser_Landing_Page', 'NivoraScreen'],
  [['NA'], undefined, 'Profile_Question', 'NewPolicyUpload'],
])(
  'with policies %j and the server naming %s, page %s is saved and %s opens',
  async (categories, page, dropPage, route) => {
    create.mockResolvedValue(reply({ userToken: 'u', onboardingRedirectPage: page }));
    await start(categories);
    await signUp();
    expect(save).toHaveBeenCalledWith({ mobileNumber: '9876543210', dropPage, question: null, answers: [] });
    expect(openRoutes()).toEqual([route]);
  },
);

test('an account whose progress could not be saved is not created again, unless a field has changed', async () => {
  create.mockResolvedValue(reply({ userToken: 'u', onboardingRedirectPage: 'Journey_RA' }));
  save.mockResolvedValue(reply(null, 0));
  await start(['NA']);
  await signUp();
  expect(appNotification).toHaveBeenCalledWith('error', expect.any(String), expect.any(String));
  expect(form.loading).toBe(false);
  await signUp();
  expect(create).toHaveBeenCalledTimes(1);
  await signUp({ name: 'Asha Rao Nair' });
  expect(create).toHaveBeenCalledTimes(2);
  expect(openRoutes()).toEqual(['UserDetailsSignUp']);

  save.mockResolvedValue(reply(null));
  await signUp({ name: 'Asha Rao Nair' });
  expect(create).toHaveBeenCalledTimes(2);
  expect(openRoutes()).toEqual(['NivoraScreen']);
});

test('a refused account leaves the form free again; a silent analytics service holds nobody up', async () => {
  jest.spyOn(analyticsService, 'getAppInstanceId').mockRejectedValue(new Error());
  create.mockResolvedValue({ message: 'Network Error' } as never);
  await start(['Health']);
  await signUp();
  expect(create).toHaveBeenCalledWith(
    expect.objectContaining({ email: 'asha.rao@mail.example', googleAppInstanceId: undefined }),
  );
  expect(save).not.toHaveBeenCalled();
  expect(appNotification).toHaveBeenLastCalledWith('error', 'Network Error');
  expect(form.loading).toBe(false);
});
