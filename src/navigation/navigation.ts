import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import type { ReachableParamList, RootParamList } from './routes';

export const navigationRef = createNavigationContainerRef<ReachableParamList>();

type Arguments<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/** Opens a route from outside a screen. Does nothing before the first screen is drawn. */
export function navigate<Name extends keyof ReachableParamList>(
  name: Name,
  ...[params]: Arguments<ReachableParamList[Name]>
) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
}

function resetTo(route: { name: keyof RootParamList; params?: object }) {
  const root = navigationRef.isReady() && navigationRef.getRootState();
  if (!root) return;
  // Without its target the reset would go to the innermost navigator, which may hold a route of the same name.
  navigationRef.dispatch({ ...CommonActions.reset({ index: 0, routes: [route] }), target: root.key });
}

/**
 * Replaces the whole root stack by one route. During the sign-in this waits until the routes of signed-in users are
 * declared.
 */
export const replaceStack = <Name extends keyof RootParamList>(
  name: Name,
  ...[params]: Arguments<RootParamList[Name]>
) => resetTo({ name, params });

/**
 * The way home, and the way out of a feature's first page. From a page that a link has opened, `rootRouter` leads back to
 * what lies beneath. As a `BackHandler`, it has handled the press.
 */
export function openHome() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  // If it is open, it stays as the user has left it.
  const open = root?.routes.find(({ name }) => name === 'Dashboard');
  resetTo({ ...open, name: 'Dashboard', params: { screen: 'DashboardHome' } });
  return true;
}

/** A screen's own way out: back, or to the home when nothing lies beneath it, as after a link. */
export function leaveScreen() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else replaceStack('Dashboard');
}
