import { useEffect, useState } from 'react';
import { now } from '@/common/clock';
import { widgets } from '@/platform/widgets';
import { useAppSelector } from '@/store';
import { asyncRootApiCallerIntervalAction, loadSosDetails } from '@/store/actions';
import { usePDMSFullDataHook } from '@/store/hooks/summary';
import { useIsSignedIn } from './useIsSignedIn';
import { widgetNavigationHandler } from './widgetNavigationHandler';

/** A tap that asks for an alert counts for so long: later it would raise one that nobody wants any more. */
const ALERT_TAP_AGE = 30_000;

/**
 * What runs beside the screens while someone is signed in: the emergency record, the portfolio summary, the root poll
 * and the taps on the home-screen widget. All but the last start at once, also while the splash is up.
 */
export function useSessionWork(isStackShown: boolean) {
  const authToken = useAppSelector(({ authState }) => authState.authToken);
  const userToken = useAppSelector(({ authState }) => authState.userDetails?.userToken);
  const isSignedIn = useIsSignedIn();
  // A record of its own for each tap, so that the same action counts again.
  const [tap, setTap] = useState<{ action: string; at: number }>();

  useEffect(() => widgets.onAction((action) => setTap({ action, at: now() })), []);

  useEffect(() => {
    if (isSignedIn) loadSosDetails();
  }, [isSignedIn, authToken, tap]);

  // Whoever shows the summary tells of a failure.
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
