import { INITIAL_SCREEN_MAP } from '@/common/constants';
import type { RouteName } from '@/navigation/routes';
import { store } from '@/store';

/** The route that the app opens on: the intro, the page where onboarding stands, or the home. */
export function firstRoute(): RouteName {
  const { authToken, nextPage } = store.getState().authState;
  if (!authToken) return 'InitialCarouselScreen';
  return (INITIAL_SCREEN_MAP as Partial<Record<string, RouteName>>)[nextPage ?? ''] ?? 'Dashboard';
}
