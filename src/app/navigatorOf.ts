import type { RouteName } from '@/navigation/routes';
import { nestedRoutes } from './nestedRoutes';
import { rootRoutes } from './rootRoutes';

/**
 * The root route in which `navigate` opens a screen that is given by its name alone, while that route is closed. If
 * several routes have a screen of the same name, the first one counts. A root route of that name wins over all of them.
 */
export const navigatorOf = new Map<string, RouteName>();

for (const [navigator, screens] of Object.entries(nestedRoutes)) {
  for (const screen of Object.keys(screens)) {
    if (!(screen in rootRoutes) && !navigatorOf.has(screen)) navigatorOf.set(screen, navigator as RouteName);
  }
}
