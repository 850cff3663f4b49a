import dayjs from 'dayjs';
import {
  callGetDashboardDataApi,
  callGetDashboardLayoutDataApi,
  callGetDashboardStoryDataApi,
  callGetDashboardTestimonialDataApi,
  callGetOnBoardingBannerDetailsApi,
  callGetPolicyPendingReviewDataApi,
  callGetPolicySyncDataApi,
} from '@/api';
import { ask } from '@/api/early';
import { now } from '@/common/clock';
import { DEFAULT_REFRESH_TIME } from '@/common/constants';
import { sameSession } from '@/common/session';
import { action, authCheckApi, store } from '..';
import { type HomeState, homeAction, noReviews } from '../slices/home';
import { createPoll } from './poll';
import { dispatch, request } from './request';

/**
 * In milliseconds. Every sync reply is read for the server's flags, but its policies are stored no more often than
 * this.
 */
const SYNC_SAVE_INTERVAL = 15_000;

export const getDashboardDataAsyncAction = () =>
  request(ask(callGetDashboardDataApi), (model) => {
    // `updatedAt` differs in each reply, and nothing reads it. Without it, an unchanged home isn't drawn and saved
    // again.
    const dashboardData = model && { ...model, updatedAt: null };
    dispatch(homeAction.stateChange({ dashboardData, lastDashboardLoaded: now() }));
  });

export const getDashboardLayoutDataAsyncAction = () =>
  request(ask(callGetDashboardLayoutDataApi), (layout) =>
    dispatch(
      homeAction.stateChange({
        ...layout,
        lastLayoutLoaded: now(),
        onboardingBannerVisible: layout?.onboardingBannerVisible ?? true,
      }),
    ),
  );

// In the four actions below, a reply without data empties the stored data.

export const getStoryDataAsyncAction = () =>
  request(callGetDashboardStoryDataApi(), (storyData = []) =>
    dispatch(homeAction.stateChange({ storyData, lastStoryDataLoaded: now() })),
  );

export const getTestimonialDataAsyncAction = () =>
  request(callGetDashboardTestimonialDataApi(), (testimonialData = []) =>
    dispatch(homeAction.stateChange({ testimonialData, lastTestimonialLoaded: now() })),
  );

export const getPolicyReviewDataAsyncAction = () =>
  request(callGetPolicyPendingReviewDataApi(), (policyReviewPending = noReviews) =>
    dispatch(homeAction.stateChange({ policyReviewPending, lastPolicyReviewDataLoaded: now() })),
  );

export const getOnboardingBannerDetailsAction = () =>
  request(callGetOnBoardingBannerDetailsApi(), (onboardingConnectorData) =>
    dispatch(
      homeAction.stateChange({
        onboardingConnectorData: onboardingConnectorData ?? null,
        onboardingBannerVisible: onboardingConnectorData?.showBanner,
        lastOnboardingBannerDataLoaded: now(),
      }),
    ),
  );

/** The period that came with the root poll's own reply. Storing it must not start the poll again at once. */
let polled: { period: number | undefined; isCurrent: () => boolean } | undefined;

/** Fetches the running imports, and marks as stale all data that the server says has changed. */
export const getPolicySyncDataAsyncAction = () => syncPolicies();

async function syncPolicies(isPoll = false, isQuiet = false) {
  const reply = await request(callGetPolicySyncDataApi(isQuiet));
  // Read after the reply: another load may have stored newer stamps meanwhile.
  const { homeState, authState, AuthCheck } = store.getState();
  const sync = reply.data?.data ?? {};
  const arrived = { lastCarouselPendingLoaded: now(), carouselPolicyPending: sync.policyPending };

  const update: Partial<HomeState> = {};
  if (now() - homeState.lastCarouselPendingLoaded >= SYNC_SAVE_INTERVAL) Object.assign(update, arrived);
  if (homeState.refreshFrequency !== sync.refreshFrequency) update.refreshFrequency = sync.refreshFrequency;
  if (sync.callHomePageAPI) Object.assign(update, { lastDashboardLoaded: 0, lastCreditScoreLoaded: 0 });
  if (sync.callLayoutAPI) update.lastLayoutLoaded = 0;
  if (sync.callPolicyReviewAPI) update.lastPolicyReviewDataLoaded = 0;
  if (sync.callOnBoardingConnectorAPI) update.lastOnboardingBannerDataLoaded = 0;

  const { downtimeInfoLatestUpdatedAt } = sync;
  if (
    downtimeInfoLatestUpdatedAt &&
    AuthCheck.downtimeTimestamp &&
    dayjs(downtimeInfoLatestUpdatedAt).isAfter(AuthCheck.downtimeTimestamp)
  ) {
    await dispatch(authCheckApi({ userToken: authState.userDetails?.userToken, authToken: authState.authToken }));
  }

  if (Object.keys(update).length > 0) {
    if (isPoll && 'refreshFrequency' in update) polled = { period: update.refreshFrequency, isCurrent: sameSession() };
    dispatch(homeAction.saveCarouselPendingData({ ...arrived, ...update }));
    if (update.lastDashboardLoaded === 0) dispatch(action.dashboardDataAction.reloadDashboardData());
  }
  return reply;
}

const rootPoll = createPoll(DEFAULT_REFRESH_TIME, async (isQuiet) => {
  const reply = await syncPolicies(true, isQuiet);
  return reply.data?.data?.refreshFrequency;
});

/** Starts the poll of the sync data, or starts it again with the period that is stored now. */
export async function asyncRootApiCallerIntervalAction() {
  const goesOn = polled?.isCurrent() && polled.period === store.getState().homeState.refreshFrequency;
  polled = undefined;
  if (!goesOn) rootPoll.start();
}
