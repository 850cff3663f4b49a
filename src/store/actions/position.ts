import { sameSession } from '@/common/session';
import { permissions } from '@/platform/permissions';
import { position } from '@/platform/position';
import { store } from '..';
import { fetchLocationDetails, positionAged, resetLocation, updateLocation } from '../slices/maps';

/**
 * "refused" has reset the phone's own position; "notFound" and "unavailable" leave it as it was. While the phone is
 * looking, and after "notFound", it is marked as old. After "taken" the store holds the fix, or the place that was
 * picked meanwhile.
 */
export type PositionOutcome = 'taken' | 'refused' | 'notFound' | 'unavailable';

async function mayLocate(ask: boolean) {
  const answer = await permissions.check('location');
  return ask && (answer === 'limited' || answer === 'denied') ? permissions.request('location') : answer;
}

/**
 * Finds out where the phone is, and stores it with the details of the place. It never rejects and shows nothing;
 * without `ask` it only looks whether it may.
 */
export async function takePosition({ ask } = { ask: true }): Promise<PositionOutcome> {
  const isCurrent = sameSession();
  try {
    const answer = await mayLocate(ask);
    if (!isCurrent() || answer === 'unavailable') return 'unavailable';
    if (answer !== 'granted') {
      // What stands there since an earlier refusal, the user has picked.
      if (store.getState().location.locationEnabled) store.dispatch(resetLocation());
      return 'refused';
    }
    store.dispatch(positionAged());
    const before = store.getState().location;
    const found = await position.current({ timeout: 15_000, maximumAge: 10_000 });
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
