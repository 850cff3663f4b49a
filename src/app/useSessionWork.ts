import { useEffect, useEffectEvent, useState } from 'react';
import { now } from '@/common/clock';
import { widgets } from '@/platform/widgets';
import { store, useAppSelector } from '@/store';
import {
  asyncGetOnboardingLatestStatusAction,
  asyncRootApiCallerIntervalAction,
  loadSosDetails,
  tellMissedResult,
} from '@/store/actions';
import { usePDMSFullDataHook } from '@/store/hooks/summary';
import { isSigningUp } from '@/store/slices/auth';
import { useAppStatus } from '@/ui/useAppStatus';
import { useUndisturbed } from './undisturbed';
import { useIsSignedIn } from './useIsSignedIn';
import { widgetNavigationHandler } from './widgetNavigationHandler';

/** In milliseconds: an alert that couldn't be raised for so long after the tap may no longer be wanted. */
const ALERT_TAP_AGE = 30_000;

/**
 * Runs beside the screens while a user is signed in: the emergency record, the portfolio summary, the root poll and the
 * taps on the home-screen widget. Only the taps wait for the first screen.
 */
export function useSessionWork(isStackShown: boolean) {
  const authToken = useAppSelector(({ authState }) => authState.authToken);
  const userToken = useAppSelector(({ authState }) => authState.userDetails?.userToken);
  const isSignedIn = useIsSignedIn();
  // A new record for each tap, so that a second tap with the same action counts too.
  const [tap, setTap] = useState<{ action: string; at: number }>();

  useEffect(() => widgets.onAction((action) => setTap({ action, at: now() })), []);

  const isInFront = useAppStatus() === 'active';
  useEffect(() => {
    // The emergency numbers may have changed on another phone while the app was left.
    if (isSignedIn && isInFront) loadSosDetails();
  }, [isSignedIn, authToken, tap, isInFront]);

  useEffect(() => {
    // Another phone may have ended the sign-up while the app was left.
    if (isStackShown && isInFront && isSigningUp(store.getState().authState)) {
      asyncGetOnboardingLatestStatusAction().catch(() => undefined);
    }
  }, [isInFront]);

  const isUnlocked = useAppSelector(({ authState }) => authState.phoneLoginAccess);
  const isUndisturbed = useUndisturbed();
  // The bank's page shows its result itself.
  const tell = useEffectEvent(() => isUndisturbed && void tellMissedResult());
  useEffect(() => {
    // The bank may have answered while the app was left.
    if (isSignedIn && isUnlocked && isInFront) tell();
  }, [isSignedIn, isUnlocked, authToken, isInFront]);

  // The screens that draw the summary show its failure.
  usePDMSFullDataHook({ anew: false, isOn: isSignedIn });

  const refreshFrequency = useAppSelector(({ homeState }) => homeState.refreshFrequency);
  useEffect(() => {
    if (isSignedIn) asyncRootApiCallerIntervalAction();
  }, [isSignedIn, authToken, userToken, refreshFrequency]);

  const sos = useAppSelector(({ sosHomePageState }) => sosHomePageState.sosHomePageDetails);
  useEffect(() => {
    if (tap?.action === 'SOS_WIDGET_ACTION' && now() - tap.at > ALERT_TAP_AGE) setTap(undefined);
    else if (isStackShown) widgetNavigationHandler(isSignedIn, tap?.action, sos, () => setTap(undefined));
  }, [isStackShown, isSignedIn, tap, Boolean(sos), sos?.paymentDone, sos?.sosContactsAdded]);
}
