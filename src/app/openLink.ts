import type { Id } from '@/api/types/common';
import { sameId } from '@/common/ids';
import { type LinkTarget, linkTarget } from '@/navigation/linking';
import { navigationRef } from '@/navigation/navigation';
import { store } from '@/store';
import { firstRoute } from './firstRoute';
import { isSignUp } from './isSignUp';
import { nestedRoutes } from './nestedRoutes';
import type { RouteRow } from './routeRow';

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
 * Whether a link would lead back within the stack in front, past a page on which something may be typed. The stack then
 * comes a second time, above that page. Only an emergency stays in one place.
 */
function leadsBack(stack: string, { name, params }: { name: string; params?: object }) {
  const inFront = navigationRef.getRootState()?.routes.at(-1);
  // The home's tabs lead nowhere back.
  const open = inFront?.name === stack && inFront.state?.type === 'stack' ? inFront.state.routes : [];
  if (stack === 'SosNavigator' || !open.some((page) => page.name === name)) return false;
  const row = (nestedRoutes as Record<string, Record<string, string | RouteRow>>)[stack]![name];
  const idOf = typeof row === 'object' ? row.getId : undefined;
  const page = open.at(-1)!;
  return page.name !== name || idOf?.(page) !== idOf?.({ params });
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
  // The link's page has to lie above the bank's page: the payment would end if the link led back to a screen beneath.
  const { checkouts } = store.getState().paymentHandlerState;
  const isPaying = root.routes.some((route) => {
    const { transactionId } = (route.params ?? {}) as { transactionId?: Id };
    return Object.values(checkouts).some(({ checkout }) => sameId(checkout.transactionId, transactionId));
  });
  navigationRef.dispatch({
    type: screen && leadsBack(name, screen) ? 'PUSH' : 'NAVIGATE',
    payload: {
      name,
      params: screen ? { screen: screen.name, params: screen.params } : params,
      ...(isPaying && { pop: false }),
    },
    target: root.key,
  });
  return true;
}
