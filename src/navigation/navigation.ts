import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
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

/**
 * Replaces the whole root stack by one route. During the sign-in this waits until the routes of signed-in users are
 * declared.
 */
export function replaceStack<Name extends keyof RootParamList>(
  name: Name,
  ...[params]: Arguments<RootParamList[Name]>
) {
  const root = navigationRef.isReady() && navigationRef.getRootState();
  if (!root) return;
  // Without its target the reset would go to the innermost navigator, which may hold a route of the same name.
  navigationRef.dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name, params }] }), target: root.key });
}

/** Opens the home, with nothing beneath it. */
export const openHome = () => replaceStack('Dashboard', { screen: 'DashboardHome' });

/**
 * The way out of a feature's first page: to the home, wherever it was opened from. If a link has opened it above another
 * page, it leads back to that, where something may be typed. As a `BackHandler`, it has handled the press.
 */
export function leaveForHome() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const beneath = root?.routes.at(-2);
  if (root?.routes.at(-1)?.path && beneath && beneath.name !== 'Dashboard') {
    navigationRef.dispatch({ ...StackActions.pop(), target: root.key });
  } else navigate('Dashboard', { screen: 'DashboardHome' });
  return true;
}

/** A screen's own way out: back, or to the home when nothing lies beneath it, as after a link. */
export function leaveScreen() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else replaceStack('Dashboard');
}
