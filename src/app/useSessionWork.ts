import { useEffect, useEffectEvent, useState } from 'react';
import { now } from '@/common/clock';
import { validateReloadTime } from '@/common/reload';
import { navigationRef } from '@/navigation/navigation';
import { appState } from '@/platform/appState';
import { widgets } from '@/platform/widgets';
import { useAppSelector } from '@/store';
import { asyncRootApiCallerIntervalAction, getPDMSSummaryAsyncAction, loadSosDetails } from '@/store/actions';
import { useIsSignedIn } from './useIsSignedIn';
import { widgetNavigationHandler } from './widgetNavigationHandler';

const SUMMARY_RULES = { allowedTimeInterval: 300_000, callOnAppOpen: false, appOpenTimeStamp: 0 };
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

  const summary = useAppSelector(({ dashboardData }) => dashboardData);
  const loadSummary = useEffectEvent(() => {
    const isFresh = summary.data && !validateReloadTime({ ...summary, ...SUMMARY_RULES });
    // Whoever shows the summary tells of a failure.
    if (isSignedIn && !isFresh) {
      getPDMSSummaryAsyncAction({ familyMemberId: null, landingType: 'normal' }).catch(() => undefined);
    }
  });
  useEffect(loadSummary, [isSignedIn, authToken, userToken, summary.lastLoaded, summary.marks, Boolean(summary.data)]);
  // It ages also when nothing else changes: whoever comes back or opens another screen looks at its age.
  const look = useEffectEvent(() => {
    if (summary.data && !summary.isLoading && appState.current() === 'active') loadSummary();
  });
  useEffect(() => {
    const stops = [appState.onChange(() => look()), navigationRef.addListener('state', () => look())];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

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
