import { useEffect } from 'react';
import { fetchUserProfileData, frequentlyAskedQuestion, store, useAppSelector } from '..';
import {
  getHotLeadsCategoryDataAsyncAction,
  getMotorPoliciesForRenewalAsyncAction,
  getUserProfileDataAsyncAction,
} from '../actions/hotLeads';
import { useDataHook, useLoadStatus } from './dataHook';

/** Loads the profile each time its screen opens: another phone may have changed it. The one held shows meanwhile. */
export function useProfileDataHook() {
  const data = useAppSelector(({ userProfileData }) => userProfileData.data);
  const { status, track } = useLoadStatus();

  const run = () =>
    track(async () => {
      await store.dispatch(fetchUserProfileData());
      // The thunk never fails; a failed load is one that left no profile.
      if (!store.getState().userProfileData.data) throw new Error('no profile');
    });

  useEffect(() => {
    void run();
  }, []);

  return [{ loading: status.loading, hasError: status.hasError, data }, run] as const;
}

export function useFaqDataHook() {
  const questions = useAppSelector(({ faq }) => faq.data?.payload);
  const { status, track } = useLoadStatus();

  const run = () =>
    track(async () => {
      await store.dispatch(frequentlyAskedQuestion());
      const { faq } = store.getState();
      if (faq.error && !faq.data?.payload) throw new Error('no questions');
    });

  useEffect(() => {
    void run();
  }, []);

  return [{ loading: status.loading, hasError: status.hasError, data: questions ?? [] }, run] as const;
}

export const useHotLeadCategoryDataHook = () =>
  useDataHook({
    data: useAppSelector(({ hotLeadState }) => hotLeadState.categories),
    slice: 'hotLeadState',
    stamp: 'lastCategoryUpdated',
    interval: 60_000,
    load: getHotLeadsCategoryDataAsyncAction,
  });

export const useHotLeadVehicleDataHook = () =>
  useDataHook({
    data: useAppSelector(({ hotLeadState }) => hotLeadState.motorData),
    slice: 'hotLeadState',
    stamp: 'lastMotorDataUpdated',
    interval: 60_000,
    load: getMotorPoliciesForRenewalAsyncAction,
  });

/** Its screens read the profile fields from the store themselves. */
export const useHotLeadProfileDataHook = () =>
  useDataHook({
    data: undefined,
    slice: 'hotLeadState',
    stamp: 'lastUserPrefillDataUpdated',
    interval: 60_000,
    load: getUserProfileDataAsyncAction,
  });
