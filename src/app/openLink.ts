import type { Id } from '@/api/types/common';
import { sameId } from '@/common/ids';
import { type LinkTarget, linkTarget } from '@/navigation/linking';
import { navigationRef } from '@/navigation/navigation';
import { store } from '@/store';
import { firstRoute } from './firstRoute';
import { isSignUp } from './isSignUp';

let early: LinkTarget | undefined;

const isSignedIn = () => Boolean(store.getState().authState.authToken);

/**
 * Where a link leads that came before the first screen was drawn. The session may have ended since. The sign-up lies
 * beneath it while that isn't finished.
 */
export function earlyLink(): LinkTarget | undefined {
  if (!early || !isSignedIn()) return undefined;
  const first = { name: firstRoute() };
  return isSignUp(first) ? { routes: [first, ...early.routes] } : early;
}

/**
 * Opens the screen of a link, and tells whether it leads anywhere. Signed out, every link would only lead to a refused
 * request, and who is still signing up has no home yet: they are left alone.
 */
export function openLink(url: string) {
  const target = isSignedIn() && linkTarget(url);
  if (!target) return false;
  const root = navigationRef.isReady() && navigationRef.getRootState();
  const first = root ? root.routes[0]! : { name: firstRoute() };
  const [leadsTo] = target.routes;
  // Nor would a later page of the sign-up lead back to the one that is open.
  if (isSignUp(first) && (leadsTo?.name === 'Dashboard' || (leadsTo && isSignUp(leadsTo)))) return false;
  if (!root) {
    early = target;
    return true;
  }
  const [{ name, params, state }] = target.routes as [(typeof target.routes)[0]];
  const screen = state?.routes[0];
  if (!root.routeNames.includes(name)) return false;
  // One lies above the bank's page, which would go with its payment if it led back to a screen beneath that.
  const { checkouts } = store.getState().paymentHandlerState;
  const isPaying = root.routes.some((route) => {
    const { transactionId } = (route.params ?? {}) as { transactionId?: Id };
    return Object.values(checkouts).some(({ checkout }) => sameId(checkout.transactionId, transactionId));
  });
  navigationRef.dispatch({
    type: 'NAVIGATE',
    payload: {
      name,
      params: screen ? { screen: screen.name, params: screen.params } : params,
      ...(isPaying && { pop: false }),
    },
    target: root.key,
  });
  return true;
}
