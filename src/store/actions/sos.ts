import { getSosHomeDetails, type Outcome } from '@/api';
import { latest, sameSession } from '@/common/session';
import { navigate, navigationRef } from '@/navigation/navigation';
import { action } from '..';
import { showFailure } from '../notices';
import { dispatch } from './request';

const sosRecord = latest();

/**
 * Loads the SOS record, stores it and gives it. After a failure the stored one stays: it holds the emergency contacts,
 * which are needed most when the network is not there.
 */
export async function loadSosDetails(onFailure?: (reply: Outcome<unknown>) => void) {
  const isCurrent = sameSession();
  const isLast = sosRecord();
  const reply = await getSosHomeDetails();
  if (!isCurrent()) return undefined;
  if (reply.status !== 200 || !reply.data?.status) {
    onFailure?.(reply);
    return undefined;
  }
  const details = reply.data.data ?? {};
  if (isLast()) dispatch(action.sosHomeAction.sosHomePageData(details));
  return details;
}

/** What every SOS button does: opens the SOS screen that fits the user, and gives the record that decided it. */
export async function handleSOSClick() {
  const openedFrom = navigationRef.getCurrentRoute()?.key;
  const details = await loadSosDetails(showFailure);
  if (!details) return undefined;
  const { paymentDone, sosContactsAdded, sosIsSkip } = details;
  const ready = sosContactsAdded || (paymentDone && sosIsSkip);
  const screen = ready ? 'SosHomeScreen' : paymentDone ? 'SetupSOS' : 'SosLanding';
  // The user may have gone elsewhere while the record was on its way.
  if (navigationRef.getCurrentRoute()?.key === openedFrom) navigate('SosNavigator', { screen });
  return details;
}
