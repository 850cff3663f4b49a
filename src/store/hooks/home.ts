import { useEffect, useState } from 'react';
import { callGetLICBillerDetailsApi } from '@/api';
import type { BillerRecord } from '@/api/types/payments';
import { inTime } from '@/common/inTime';
import { callTrackEvent } from '@/platform/analytics';
import { paymentHistoryApi, store } from '..';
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
import { useDataHook } from './dataHook';

export const useStoryDataHook = () =>
  useDataHook({
    read: ({ homeState }) => homeState.storyData,
    slice: 'homeState',
    stamp: 'lastStoryDataLoaded',
    interval: 300_000,
    load: getStoryDataAsyncAction,
  });

export const useTestimonialDataHook = () =>
  useDataHook({
    read: ({ homeState }) => homeState.testimonialData,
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
    read: ({ homeState }) => homeState.carouselPolicyPending,
    slice: 'homeState',
    stamp: 'lastCarouselPendingLoaded',
    interval: 30_000,
    load: loadCarouselPending,
  });

export const usePolicyReviewPendingDataHook = () =>
  useDataHook({
    read: ({ homeState }) => homeState.policyReviewPending,
    slice: 'homeState',
    stamp: 'lastPolicyReviewDataLoaded',
    interval: 120_000,
    load: getPolicyReviewDataAsyncAction,
  });

export const useGetDashboardLayoutDataHook = () =>
  useDataHook({
    read: ({ homeState: { layout, bottomNavBarCarousel } }) => ({ layout, bottomNavBarCarousel }),
    slice: 'homeState',
    stamp: 'lastLayoutLoaded',
    interval: 300_000,
    load: getDashboardLayoutDataAsyncAction,
  });

export const useGetDashboardDataHook = () =>
  useDataHook({
    read: ({ homeState }) => homeState.dashboardData,
    slice: 'homeState',
    stamp: 'lastDashboardLoaded',
    interval: 60_000,
    load: getDashboardDataAsyncAction,
  });

export const useGetCreditScoreDataHook = () =>
  useDataHook({
    read: ({ creditScoreState }) => creditScoreState,
    slice: 'homeState',
    stamp: 'lastCreditScoreLoaded',
    interval: 300_000,
    load: () => getCreditScoreMainAsyncAction(false),
  });

export const useGetOnBoardingBannerDataHook = () =>
  useDataHook({
    read: ({ homeState }) => homeState.onboardingConnectorData,
    slice: 'homeState',
    stamp: 'lastOnboardingBannerDataLoaded',
    interval: 300_000,
    load: getOnboardingBannerDetailsAction,
  });

interface BillerStatus {
  loading: boolean;
  hasError: boolean;
  data: BillerRecord | undefined;
  /** The user has paid this biller before. */
  paymentHistory: boolean;
}

const noBiller: BillerStatus = { loading: false, hasError: false, data: undefined, paymentHistory: false };
const failed: BillerStatus = { ...noBiller, hasError: true };

async function loadBiller(): Promise<BillerStatus> {
  const reply = await callGetLICBillerDetailsApi();
  const data = reply.data?.data;
  if (!data) return noBiller;
  // If the history doesn't load, it counts as empty.
  const history = await store.dispatch(paymentHistoryApi(data.id));
  return { ...noBiller, data, paymentHistory: !!history?.data?.data?.accountPaymentHistoryList?.length };
}

export function useGetLICBillerDataHook() {
  const [status, setStatus] = useState(noBiller);

  function load() {
    setStatus((before) => ({ ...before, loading: true, hasError: false }));
    return inTime(loadBiller(), (next = failed) => {
      setStatus(next);
      return next;
    });
  }

  useEffect(() => {
    void load();
  }, []);

  return [status, load] as const;
}
