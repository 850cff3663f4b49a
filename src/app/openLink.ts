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
 * The target of a link that came before the first screen was drawn, unless the session has ended since. During the
 * sign-up, its page lies beneath the link's.
 */
export function earlyLink(): LinkTarget | undefined {
  if (!early || !isSignedIn()) return undefined;
  const first = { name: firstRoute() };
  return isSignUp(first) ? { routes: [first, ...early.routes] } : early;
}

/**
 * Whether a link leads to an earlier page of the stack in front. Going back would close the pages above that one, with
 * all that was typed there, so the stack is opened a second time. Only the emergency pages are never open twice.
 */
function leadsBack(stack: string, { name, params }: { name: string; params?: object }) {
  const inFront = navigationRef.getRootState()?.routes.at(-1);
  // The home has tabs, and changing them closes nothing.
  const open = inFront?.name === stack && inFront.state?.type === 'stack' ? inFront.state.routes : [];
  if (stack === 'SosNavigator' || !open.some((page) => page.name === name)) return false;
  const row = (nestedRoutes as Record<string, Record<string, string | RouteRow>>)[stack]![name];
  const idOf = typeof row === 'object' ? row.getId : undefined;
  const page = open.at(-1)!;
  return page.name !== name || idOf?.(page) !== idOf?.({ params });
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
  const [{ name, params, state }] = target.routes as [(typeof target.routes)[0]];
  const screen = state?.routes[0];
  if (!root.routeNames.includes(name)) return false;
  // During a payment the link's page always opens above the bank's page: going back to a page beneath would end it.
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
