import { type LinkTarget, linkTarget } from '@/navigation/linking';
import { navigationRef } from '@/navigation/navigation';
import { openAbove } from '@/navigation/openAbove';
import { store } from '@/store';
import { firstRoute } from './firstRoute';
import { isSignUp } from './isSignUp';

let early: LinkTarget | undefined;

const isSignedIn = () => Boolean(store.getState().authState.authToken);

/**
 * The target of a link that came before the first screen was drawn, unless the session has ended since. During the
 * sign-up, its page lies beneath the link's.
 */
export function earlyLink(): LinkTarget | undefined {
  if (!early || !isSignedIn()) return undefined;
  const first = { name: firstRoute() };
  return isSignUp(first) ? { routes: [first, ...early.routes] } : early;
}

/**
 * Opens the screen of a link, and returns whether there is one for this user. Signed out, the screen's requests would
 * all be refused. During the sign-up there is no home yet.
 */
export function openLink(url: string) {
  const target = isSignedIn() && linkTarget(url);
  if (!target) return false;
  const root = navigationRef.isReady() && navigationRef.getRootState();
  const first = root ? root.routes[0]! : { name: firstRoute() };
  const [leadsTo] = target.routes;
  // Nor may a link skip pages of the sign-up: no way would lead back to the open one.
  if (isSignUp(first) && (leadsTo?.name === 'Dashboard' || (leadsTo && isSignUp(leadsTo)))) return false;
  if (!root) {
    early = target;
    return true;
  }
  const [page] = target.routes as [LinkTarget['routes'][0]];
  if (!root.routeNames.includes(page.name)) return false;
  openAbove(page);
  return true;
}
