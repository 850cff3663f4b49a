import { sameSession } from '@/common/session';
import { permissions } from '@/platform/permissions';
import { position } from '@/platform/position';
import { store } from '..';
import { fetchLocationDetails, positionAged, resetLocation, updateLocation } from '../slices/maps';

/**
 * "taken": the store holds the phone's position, or a place that the user has picked meanwhile. "refused": the phone's
 * position is removed from the store. "notFound" and "unavailable": the last position stays. It is marked as old while
 * the phone looks for a new one, and after "notFound".
 */
export type PositionOutcome = 'taken' | 'refused' | 'notFound' | 'unavailable';

async function mayLocate(ask: boolean) {
  const answer = await permissions.check('location');
  return ask && (answer === 'limited' || answer === 'denied') ? permissions.request('location') : answer;
}

/**
 * Stores the phone's position with the details of the place. Never rejects, and shows no message. Without `ask` the
 * system doesn't ask for the permission. `mayTurnOn` is for whoever has pressed a button to be found.
 */
export async function takePosition({ ask = true, mayTurnOn = false } = {}): Promise<PositionOutcome> {
  const isCurrent = sameSession();
  try {
    const answer = await mayLocate(ask);
    if (!isCurrent() || answer === 'unavailable') return 'unavailable';
    if (answer !== 'granted') {
      // Without `locationEnabled`, the stored position is a place that the user has picked.
      if (store.getState().location.locationEnabled) store.dispatch(resetLocation());
      return 'refused';
    }
    store.dispatch(positionAged());
    const before = store.getState().location;
    const found = await position.current({ timeout: 15_000, maximumAge: 10_000, mayTurnOn });
    if (!isCurrent()) return 'unavailable';
    if (store.getState().location === before) {
      store.dispatch(updateLocation({ ...found, locationName: '', locationEnabled: true }));
      void store.dispatch(fetchLocationDetails(found.latitude, found.longitude));
    }
    return 'taken';
  } catch {
    return isCurrent() ? 'notFound' : 'unavailable';
  }
}
