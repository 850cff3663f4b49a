import { useEffect, useRef, useState } from 'react';
import { callGetLICBillerDetailsApi } from '@/api';
import type { BillerRecord } from '@/api/types/payments';
import { callTrackEvent } from '@/platform/analytics';
import { fetchDashboardData, paymentHistoryApi, store, useAppSelector } from '..';
import { getCreditScoreMainAsyncAction } from '../actions/credit';
import {
  getDashboardDataAsyncAction,
  getDashboardLayoutDataAsyncAction,
  getOnboardingBannerDetailsAction,
  getPolicyReviewDataAsyncAction,
  getPolicySyncDataAsyncAction,
  getStoryDataAsyncAction,
  getTestimonialDataAsyncAction,
} from '../actions/home';
import { type InFlight, useDataHook } from './dataHook';

export const useStoryDataHook = () =>
  useDataHook({
    data: useAppSelector(({ homeState }) => homeState.storyData),
    slice: 'homeState',
    stamp: 'lastStoryDataLoaded',
    interval: 300_000,
    load: getStoryDataAsyncAction,
  });

export const useTestimonialDataHook = () =>
  useDataHook({
    data: useAppSelector(({ homeState }) => homeState.testimonialData),
    slice: 'homeState',
    stamp: 'lastTestimonialLoaded',
    interval: 300_000,
    load: getTestimonialDataAsyncAction,
  });

async function loadCarouselPending() {
  await getPolicySyncDataAsyncAction();
  callTrackEvent('Sync_inprogress', {
    Gmail_fetch_status: '',
    DigiLocker_fetch_status: '',
    Upload_policy_fetch_status: '',
    Forward_policy_fetch_status: '',
  });
}

export const useCarouselPendingDataHook = () =>
  useDataHook({
    data: useAppSelector(({ homeState }) => homeState.carouselPolicyPending),
    slice: 'homeState',
    stamp: 'lastCarouselPendingLoaded',
    interval: 30_000,
    load: loadCarouselPending,
  });

const reviewLoad: InFlight = {};

export const usePolicyReviewPendingDataHook = () =>
  useDataHook({
    data: useAppSelector(({ homeState }) => homeState.policyReviewPending),
    slice: 'homeState',
    stamp: 'lastPolicyReviewDataLoaded',
    interval: 120_000,
    load: getPolicyReviewDataAsyncAction,
    inFlight: reviewLoad,
    joinFirstLoad: true,
  });

export function useGetDashboardLayoutDataHook(force?: boolean) {
  const layout = useAppSelector(({ homeState }) => homeState.layout);
  const bottomNavBarCarousel = useAppSelector(({ homeState }) => homeState.bottomNavBarCarousel);
  return useDataHook({
    data: { layout, bottomNavBarCarousel },
    slice: 'homeState',
    stamp: 'lastLayoutLoaded',
    interval: 300_000,
    load: getDashboardLayoutDataAsyncAction,
    force,
  });
}

const homeLoad: InFlight = {};

export const useGetDashboardDataHook = (force?: boolean) =>
  useDataHook({
    data: useAppSelector(({ homeState }) => homeState.dashboardData),
    slice: 'homeState',
    stamp: 'lastDashboardLoaded',
    interval: 60_000,
    load: getDashboardDataAsyncAction,
    force,
    inFlight: homeLoad,
    joinFirstLoad: true,
  });

/** The credit data has no stamp of its own: it is loaded again when the home data is. */
export const useGetCreditScoreDataHook = (force?: boolean) =>
  useDataHook({
    data: useAppSelector(({ creditScoreState }) => creditScoreState),
    slice: 'homeState',
    stamp: 'lastDashboardLoaded',
    interval: 300_000,
    load: () => getCreditScoreMainAsyncAction(false),
    force,
  });

export const useGetOnBoardingBannerDataHook = () =>
  useDataHook({
    data: useAppSelector(({ homeState }) => homeState.onboardingConnectorData),
    slice: 'homeState',
    stamp: 'lastOnboardingBannerDataLoaded',
    interval: 300_000,
    load: getOnboardingBannerDetailsAction,
  });

/** The policy summary. With `firstTimeLoad` it is loaded on the first show; after that whenever its stamp is set to 0. */
export function usePDMSFullDataHook({ firstTimeLoad }: { firstTimeLoad?: boolean } = { firstTimeLoad: true }) {
  const [status, setStatus] = useState({ isLoading: false, error: false, isFirstTime: true });
  const data = useAppSelector(({ dashboardData }) => dashboardData.data);
  const lastLoaded = useAppSelector(({ dashboardData }) => dashboardData.lastLoaded);
  const marks = useAppSelector(({ dashboardData }) => dashboardData.marks);
  const loads = useRef(0);

  async function load() {
    loads.current += 1;
    setStatus({ isLoading: true, error: false, isFirstTime: false });
    await store.dispatch(fetchDashboardData());
    loads.current -= 1;
    if (loads.current > 0) return;
    // The thunk never fails: what went wrong is in the store.
    const { dashboardData } = store.getState();
    setStatus({ isLoading: false, error: !!dashboardData.error && !dashboardData.data, isFirstTime: false });
  }

  useEffect(() => {
    // The stamp is still 0 while this instance's own load runs.
    if (loads.current === 0 && ((firstTimeLoad && status.isFirstTime) || !lastLoaded)) void load();
  }, [lastLoaded, marks, firstTimeLoad]);

  return [{ ...status, data, lastLoaded }, load] as const;
}

interface BillerStatus {
  loading: boolean;
  hasError: boolean;
  data: BillerRecord | undefined;
  /** The user has paid this biller before. */
  paymentHistory: boolean;
}

const noBiller: BillerStatus = { loading: false, hasError: false, data: undefined, paymentHistory: false };

async function loadBiller(): Promise<BillerStatus> {
  const reply = await callGetLICBillerDetailsApi();
  const data = reply.data?.data;
  if (!data) return noBiller;
  // A history that can't be had counts as none.
  const history = await store.dispatch(paymentHistoryApi(data.id));
  return { ...noBiller, data, paymentHistory: !!history?.data?.data?.accountPaymentHistoryList?.length };
}

export function useGetLICBillerDataHook() {
  const [status, setStatus] = useState(noBiller);

  async function load() {
    setStatus((before) => ({ ...before, loading: true, hasError: false }));
    const loaded = await loadBiller().catch(() => ({ ...noBiller, hasError: true }));
    setStatus(loaded);
    return loaded;
  }

  useEffect(() => {
    void load();
  }, []);

  return [status, load] as const;
}
