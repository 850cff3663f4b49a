import { useEffect } from 'react';
import { fetchUserProfileData, frequentlyAskedQuestion, store, useAppSelector } from '..';
import {
  getHotLeadsCategoryDataAsyncAction,
  getMotorPoliciesForRenewalAsyncAction,
  getUserProfileDataAsyncAction,
} from '../actions/hotLeads';
import { useDataHook, useLoadStatus } from './dataHook';

/**
 * Loads the profile each time a screen opens, because another phone may have changed it. The old one is shown
 * meanwhile.
 */
export function useProfileDataHook() {
  const data = useAppSelector(({ userProfileData }) => userProfileData.data);
  const { status, track } = useLoadStatus(!!data);

  const run = () =>
    track(async () => {
      await store.dispatch(fetchUserProfileData());
      // The thunk never rejects. The load has failed if there is no profile.
      if (!store.getState().userProfileData.data) throw new Error('no profile');
    });

  useEffect(() => {
    void run();
  }, []);

  return [{ ...status, data }, run] as const;
}

export function useFaqDataHook() {
  const questions = useAppSelector(({ faq }) => faq.data?.payload);
  const { status, track } = useLoadStatus(!!questions);

  const run = () =>
    track(async () => {
      await store.dispatch(frequentlyAskedQuestion());
      const { faq } = store.getState();
      if (faq.error && !faq.data?.payload) throw new Error('no questions');
    });

  useEffect(() => {
    void run();
  }, []);

  return [{ ...status, data: questions ?? [] }, run] as const;
}

export const useHotLeadCategoryDataHook = () =>
  useDataHook({
    read: ({ hotLeadState }) => hotLeadState.categories,
    slice: 'hotLeadState',
    stamp: 'lastCategoryUpdated',
    interval: 60_000,
    load: getHotLeadsCategoryDataAsyncAction,
  });

export const useHotLeadVehicleDataHook = () =>
  useDataHook({
    read: ({ hotLeadState }) => hotLeadState.motorData,
    slice: 'hotLeadState',
    stamp: 'lastMotorDataUpdated',
    interval: 60_000,
    load: getMotorPoliciesForRenewalAsyncAction,
  });

export const useHotLeadProfileDataHook = () =>
  useDataHook({
    read: ({ hotLeadState }) => hotLeadState.prefillUserData,
    slice: 'hotLeadState',
    stamp: 'lastUserPrefillDataUpdated',
    interval: 60_000,
    load: getUserProfileDataAsyncAction,
  });
