import type { RouteName } from '@/navigation/routes';
import { nestedRoutes } from './nestedRoutes';
import { rootRoutes } from './rootRoutes';

/**
 * Where `navigate` finds a screen by its own name alone while its navigator is closed.
 * Of several with a screen of that name it is the first one; a root route of that name goes before them all.
 */
export const navigatorOf = new Map<string, RouteName>();

for (const [navigator, screens] of Object.entries(nestedRoutes)) {
  for (const screen of Object.keys(screens)) {
    if (!(screen in rootRoutes) && !navigatorOf.has(screen)) navigatorOf.set(screen, navigator as RouteName);
  }
}
