import {
  authCalling,
  callGetDashboardStoryDataApi,
  callGetDashboardTestimonialDataApi,
  callGetOnBoardingBannerDetailsApi,
  callGetPolicyPendingReviewDataApi,
  callGetPolicySyncDataApi,
} from '@/api';
import { reply } from '@/api/testReply';
import { now } from '@/common/clock';
import { action, authCheckApi, store } from '..';
import { homeAction } from '../slices/home';
import {
  getOnboardingBannerDetailsAction,
  getPolicyReviewDataAsyncAction,
  getPolicySyncDataAsyncAction,
  getStoryDataAsyncAction,
  getTestimonialDataAsyncAction,
} from './home';

jest.mock('@/api', () => ({
  authCalling: jest.fn(),
  callGetDashboardStoryDataApi: jest.fn(),
  callGetDashboardTestimonialDataApi: jest.fn(),
  callGetOnBoardingBannerDetailsApi: jest.fn(),
  callGetPolicyPendingReviewDataApi: jest.fn(),
  callGetPolicySyncDataApi: jest.fn(),
}));

const sync = (data: object) => {
  jest.mocked(callGetPolicySyncDataApi).mockResolvedValue(reply({ refreshFrequency: 30, ...data }));
  return getPolicySyncDataAsyncAction();
};

const stamps = {
  lastDashboardLoaded: 1,
  lastLayoutLoaded: 2,
  lastPolicyReviewDataLoaded: 3,
  lastOnboardingBannerDataLoaded: 4,
  lastCreditScoreLoaded: 5,
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(homeAction.reset());
  store.dispatch(homeAction.stateChange({ ...stamps, refreshFrequency: 30, lastCarouselPendingLoaded: now() }));
  store.dispatch(action.dashboardDataAction.reset());
  store.dispatch(action.dashboardDataAction.fetchDashboardDataSuccess({} as never));
});
afterEach(() => jest.useRealTimers());

test.each([
  ['callHomePageAPI', { lastDashboardLoaded: 0, lastCreditScoreLoaded: 0 }],
  ['callLayoutAPI', { lastLayoutLoaded: 0 }],
  ['callPolicyReviewAPI', { lastPolicyReviewDataLoaded: 0 }],
  ['callOnBoardingConnectorAPI', { lastOnboardingBannerDataLoaded: 0 }],
])('%s marks its own data as stale', async (flag, changed) => {
  await sync({ [flag]: true, policyPending: 'new' });
  const { homeState, dashboardData } = store.getState();
  expect(homeState).toMatchObject({ ...stamps, ...changed, carouselPolicyPending: 'new' });
  expect(dashboardData.lastLoaded === 0).toBe(flag === 'callHomePageAPI');
});

test('without news the pending policies are stored every 15 seconds', async () => {
  await jest.advanceTimersByTimeAsync(14_999);
  await sync({ policyPending: 'early' });
  expect(store.getState().homeState.carouselPolicyPending).toBeNull();
  await jest.advanceTimersByTimeAsync(1);
  await sync({ policyPending: 'due' });
  expect(store.getState().homeState).toMatchObject({ carouselPolicyPending: 'due', lastCarouselPendingLoaded: now() });
});

test('asks for the downtimes again only when they are newer than the last check', async () => {
  const ask = jest.mocked(authCalling).mockResolvedValue(reply({ downtime: [] }));
  const change = (offset: number) => new Date(now() + offset).toISOString();
  await sync({ downtimeInfoLatestUpdatedAt: change(1000) });
  // The home makes the first check.
  expect(ask).not.toHaveBeenCalled();

  await store.dispatch(authCheckApi({ userToken: 'u', authToken: 'a' }));
  await sync({ downtimeInfoLatestUpdatedAt: change(0) });
  expect(ask).toHaveBeenCalledTimes(1);
  await sync({ downtimeInfoLatestUpdatedAt: change(1000) });
  expect(ask).toHaveBeenCalledTimes(2);
});

test('what the server takes back is gone', async () => {
  const first = store.getState().homeState;
  const held = {
    storyData: [{ id: 1 }],
    testimonialData: [{ id: 1 }],
    onboardingConnectorData: { showBanner: true },
    policyReviewPending: { policyPending: {}, familyReviewData: {} },
  };
  store.dispatch(homeAction.stateChange(held as never));
  const loads: [unknown, () => Promise<unknown>][] = [
    [callGetDashboardStoryDataApi, getStoryDataAsyncAction],
    [callGetDashboardTestimonialDataApi, getTestimonialDataAsyncAction],
    [callGetOnBoardingBannerDetailsApi, getOnboardingBannerDetailsAction],
    [callGetPolicyPendingReviewDataApi, getPolicyReviewDataAsyncAction],
  ];
  for (const [call, load] of loads) {
    (call as jest.Mock).mockResolvedValue(reply(null));
    await load();
  }

  const { storyData, testimonialData, onboardingConnectorData, policyReviewPending } = first;
  expect(store.getState().homeState).toMatchObject({
    storyData,
    testimonialData,
    onboardingConnectorData,
    policyReviewPending,
  });
});
