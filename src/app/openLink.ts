import { type LinkTarget, linkTarget } from '@/navigation/linking';
import { navigationRef } from '@/navigation/navigation';
import { store } from '@/store';

let early: LinkTarget | undefined;

const isSignedIn = () => Boolean(store.getState().authState.authToken);

/** Where a link leads that came before the first screen was drawn. The session may have ended since. */
export const earlyLink = () => (isSignedIn() ? early : undefined);

/** Opens the screen of a link. Signed out, every link would only lead to a refused request: it is left alone. */
export function openLink(url: string) {
  const target = isSignedIn() && linkTarget(url);
  if (!target) return;
  const root = navigationRef.isReady() && navigationRef.getRootState();
  if (!root) {
    early = target;
    return;
  }
  const [{ name, params, state }] = target.routes as [(typeof target.routes)[0]];
  const screen = state?.routes[0];
  if (!root.routeNames.includes(name)) return;
  navigationRef.dispatch({
    type: 'NAVIGATE',
    payload: { name, params: screen ? { screen: screen.name, params: screen.params } : params },
    target: root.key,
  });
}
