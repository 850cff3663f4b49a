import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as api from '@/api';
import { appNotification } from '@/api/appNotification';
import { reply } from '@/api/testReply';
import { moveClock, now } from '@/common/clock';
import { navigate, navigationRef, openHome, replaceStack } from '@/navigation/navigation';
import { links } from '@/platform/links';
import { splash } from '@/platform/splash';
import { action, StoreProvider, store } from '@/store';
import { resetStore } from '@/store/actions';
import { OverlayHost } from '@/ui/Overlay';
import { openLink } from './openLink';
import { RootNavigator } from './RootNavigator';

jest.mock('@/api/appNotification');
jest.mock('@/platform/links');
jest.mock('@/platform/splash');
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  callGetAppUpdateStatusApi: jest.fn(),
  callGetOnboardingLatestStatusApi: jest.fn(),
}));
jest.mock('./fonts', () => ({ fontsReady: Promise.resolve(), loadLateFonts: () => undefined }));
// Plain screens in place of the features, and nothing beside them.
jest.mock('./features', () => ({
  screenOf: () => jest.requireActual('./PlainScreen').PlainScreen,
  fetchFeatures: () => undefined,
  fetchSignIn: () => undefined,
}));
jest.mock('./useSessionWork');

const loadedAt = Date.now();

const answerUpdate = (answer: Promise<unknown>) =>
  jest
    .mocked(api.callGetAppUpdateStatusApi)
    .mockReturnValue(answer as ReturnType<typeof api.callGetAppUpdateStatusApi>);
const answerStatus = (answer: Promise<unknown>) =>
  jest
    .mocked(api.callGetOnboardingLatestStatusApi)
    .mockReturnValue(answer as ReturnType<typeof api.callGetOnboardingLatestStatusApi>);

const signIn = (nextPage = 'Home') =>
  store.dispatch(
    action.authAction.stateChange({
      authToken: 'a',
      userDetails: { userToken: 'u' },
      phoneLoginAccess: true,
      nextPage,
    }),
  );

const start = async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <StoreProvider>
        <RootNavigator />
        <OverlayHost />
      </StoreProvider>
    </NavigationContainer>,
  );
  await act(async () => undefined);
};

const route = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

beforeEach(() => {
  resetStore();
  jest.clearAllMocks();
  jest.mocked(links.launchLink).mockResolvedValue(null);
  answerUpdate(Promise.resolve(reply({ status: 'None' })));
  answerStatus(Promise.resolve(reply({ resumePage: 'HomePage' })));
});

test('signed out, the app opens on the intro without asking for the onboarding status', async () => {
  jest.mocked(links.launchLink).mockResolvedValue('vantiro://g/mc');
  await start();
  expect(route()?.name).toBe('InitialCarouselScreen');
  expect(api.callGetOnboardingLatestStatusApi).not.toHaveBeenCalled();
});

test.each([
  ['Q2_Number_of_policy', 'BuildPersonalizePortfolio'],
  ['HomePage', 'Dashboard'],
  ['an unknown page', 'Dashboard'],
  [undefined, 'Dashboard'],
])('signed in and onboarding stands at %s: %s', async (resumePage, expected) => {
  signIn('Q1_Type_of_Insurance');
  answerStatus(Promise.resolve(reply({ resumePage })));
  await start();
  expect(route()?.name).toBe(expected);
});

test.each([
  ['their home, to a user who has signed up', 'Home', 'Dashboard'],
  ['the intro, to a user who has not', 'Q2_Number_of_policy', 'InitialCarouselScreen'],
])('a failed status call says so and leaves %s', async (_, nextPage, expected) => {
  signIn(nextPage);
  answerStatus(Promise.reject(new Error()));
  await start();
  expect(route()?.name).toBe(expected);
  expect(appNotification).toHaveBeenCalledWith('error', 'App Error', 'initial apis error');
});

test('a silent back-end doesn’t delay the start; a forced update that it demands later still counts', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  answerUpdate(new Promise((resolve) => (answer = () => resolve(reply('Force')))));
  answerStatus(new Promise(() => undefined));
  signIn('Q2_Number_of_policy');
  await start();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(route()).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(route()?.name).toBe('BuildPersonalizePortfolio');
  await act(async () => answer());
  jest.useRealTimers();
  expect(await screen.findByText('Update App')).toBeTruthy();
  expect(route()).toBeUndefined();
});

test('a session that ends at the start is not asked about', async () => {
  signIn();
  jest.mocked(links.launchLink).mockImplementation(async () => {
    await null;
    resetStore();
    return null;
  });
  await start();
  expect(route()?.name).toBe('InitialCarouselScreen');
  expect(api.callGetOnboardingLatestStatusApi).not.toHaveBeenCalled();
});

test('a user who is still signing up has no home that a link could open', async () => {
  signIn('Q2_Number_of_policy');
  answerStatus(Promise.resolve(reply({ resumePage: 'Q2_Number_of_policy' })));
  jest.mocked(links.launchLink).mockResolvedValue('vantiro://dashboard');
  await start();
  expect(route()?.name).toBe('BuildPersonalizePortfolio');
  act(() => void openLink('vantiro://dashboard'));
  expect(route()?.name).toBe('BuildPersonalizePortfolio');
});

test('a launch link opens its screen above the page where the sign-up stands', async () => {
  signIn('Q2_Number_of_policy');
  jest.mocked(links.launchLink).mockResolvedValue('vantiro://motorhome/12/fastag');
  await start();
  expect(route()).toMatchObject({ name: 'MotorHome', params: { vehicleId: 12, type: 'fastag' } });
  expect(navigationRef.getRootState()?.routes[0]?.name).toBe('BuildPersonalizePortfolio');
  expect(api.callGetOnboardingLatestStatusApi).not.toHaveBeenCalled();
});

test('links that arrive later open their screen, but only what is there for this user', async () => {
  signIn();
  await start();
  act(() => void openLink('vantiro://fastagHome/7'));
  expect(route()).toMatchObject({ name: 'FastagHome', params: { vehicleId: 7 } });
  act(() => void openLink('vantiro://Wellness'));
  expect(route()?.name).toBe('FastagHome');
  act(() => resetStore());
  expect(route()?.name).toBe('InitialCarouselScreen');
  act(() => void openLink('vantiro://calculator'));
  expect(route()?.name).toBe('InitialCarouselScreen');
});

test('a link closes no page, and whichever way its page is left, the one beneath is back', async () => {
  signIn();
  await start();
  act(() => void openHome());
  const open = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
  const follow = (path: string) => act(() => void openLink(`vantiro://${path}`));
  for (const path of ['addVehicle', 'calculator', 'profile', 'profile', 'motorhome/1', 'motorhome/2']) follow(path);
  // The club changes to the other vehicle in its place.
  const typing = ['Dashboard', 'MotorAddVehical', 'NivoraScreen', 'ProfileNavigator'];
  expect(open()).toEqual([...typing, 'MotorHome']);
  const waysOut = [
    openHome,
    () => navigate('Dashboard', { screen: 'DashboardHome' }),
    () => replaceStack('Dashboard', { screen: 'HotLeadsHome' }),
  ];
  for (const leave of waysOut) {
    follow('motorhome/1');
    // What takes the place of the link's page, and what is opened from there, belongs to it.
    act(() => navigationRef.dispatch(StackActions.replace('FastagHome')));
    act(() => navigate('VehicleHome'));
    act(() => void leave());
    expect(open()).toEqual(typing);
  }
  follow('motorhome/1');
  act(() => navigate('Dashboard', { screen: 'Portfolio' }));
  expect(open()).toEqual(['Dashboard']);
});

test('a sign-in adds the routes and moves nobody; a logout takes the user back to the intro', async () => {
  await start();
  act(() => navigationRef.navigate('OtpVerify'));
  await act(async () => signIn('HomePage'));
  expect(route()?.name).toBe('OtpVerify');
  expect(api.callGetOnboardingLatestStatusApi).toHaveBeenCalledTimes(1);
  act(() => navigationRef.navigate('NivoraScreen'));
  act(() => resetStore());
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['InitialCarouselScreen']);
});

test('nothing is drawn before the update check has an outcome; a failed check lets the app open', async () => {
  let fail = () => {};
  answerUpdate(
    new Promise((_, reject) => {
      fail = () => reject(new Error());
    }),
  );
  await start();
  expect(route()).toBeUndefined();
  await act(async () => fail());
  expect(route()?.name).toBe('InitialCarouselScreen');
});

test('a forced update leaves its page alone, signed out as well', async () => {
  answerUpdate(Promise.resolve(reply('Force')));
  await start();
  expect(await screen.findByText('Update App')).toBeTruthy();
  expect(screen.queryByText('Not now')).toBeNull();
  expect(route()).toBeUndefined();
});

test('an offered update waits for the sign-in, and "Not now" closes it for the run', async () => {
  answerUpdate(Promise.resolve(reply({ status: 'Normal' })));
  await start();
  expect(route()?.name).toBe('InitialCarouselScreen');
  expect(screen.queryByText('Update App')).toBeNull();
  await act(async () => signIn());
  fireEvent.press(await screen.findByText('Not now'));
  expect(screen.queryByText('Update App')).toBeNull();
  expect(store.getState().authState.appUpdateOpen).toBe(false);
});

test('the splash stays for three seconds, and the stamp of this start is there before the first screen', async () => {
  jest.useFakeTimers();
  moveClock(loadedAt + 1000 - Date.now());
  const stamps: number[] = [];
  const unsubscribe = store.subscribe(() => {
    if (!navigationRef.isReady()) stamps.push(store.getState().permissionState.appOpenTimeStamp);
  });
  await start();
  unsubscribe();
  expect(stamps.at(-1)).toBe(now());

  act(() => jest.advanceTimersByTime(1800));
  expect(splash.hide).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(400));
  expect(splash.hide).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
  moveClock(0);
});
