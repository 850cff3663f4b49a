import { type LinkTarget, linkTarget } from '@/navigation/linking';
import { navigationRef } from '@/navigation/navigation';
import { store } from '@/store';

/** The target of a link that came before the first screen was drawn. */
let early: LinkTarget | undefined;

export const earlyLink = () => early;

/** Opens the screen of a link. Signed out, every link would only lead to a refused request: it is left alone. */
export function openLink(url: string) {
  const target = store.getState().authState.authToken && linkTarget(url);
  if (!target) return;
  const root = navigationRef.isReady() && navigationRef.getRootState();
  if (!root) {
    early = target;
    return;
  }
  const [{ name, params, state }] = target.routes;
  const screen = state?.routes[0];
  if (!root.routeNames.includes(name)) return;
  navigationRef.dispatch({
    type: 'NAVIGATE',
    payload: { name, params: screen ? { screen: screen.name, params: screen.params } : params },
    target: root.key,
  });
}
