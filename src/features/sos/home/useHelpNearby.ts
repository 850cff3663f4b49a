import { store } from '@/store';
import { fetchNearbyMaps } from '@/store/slices/maps';
import { usePosition } from '@/ui/shared/usePosition';

function loadHelp() {
  const { latitude, longitude } = store.getState().location;
  for (const kind of ['hospital', 'ambulance']) void store.dispatch(fetchNearbyMaps(latitude, longitude, kind));
}

/** Takes the position, and loads the medical help around it for the screen that shows it. */
export const useHelpNearby = (mayAsk: boolean) => usePosition(mayAsk, { onTaken: loadHelp });
