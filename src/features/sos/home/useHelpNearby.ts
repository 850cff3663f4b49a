import { store } from '@/store';
import { loadPlaces } from '@/store/hooks';
import { usePosition } from '@/ui/shared/usePosition';

function loadHelp() {
  const { latitude, longitude } = store.getState().location;
  for (const kind of ['hospital', 'ambulance'] as const) void loadPlaces(latitude, longitude, kind);
}

/** Takes the position, and loads the medical help around it for the screen that shows it. */
export const useHelpNearby = (mayAsk: boolean) => usePosition(mayAsk, { onTaken: loadHelp });
