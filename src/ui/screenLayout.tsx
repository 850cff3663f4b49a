import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { type ReactElement, Suspense } from 'react';
import { replaceStack } from '@/navigation/navigation';
import { action, store } from '@/store';
import { Boundary } from './Boundary';

/**
 * Drops what the back-end will send again, and keeps the session. A record that a screen can't draw is saved as well,
 * and would make it crash at every start.
 */
function forgetLoaded() {
  const { authState, permissionState } = store.getState();
  store.dispatch(action.authAction.logoutUser());
  store.dispatch(action.authAction.stateChange(authState));
  store.dispatch(action.permissionAction.stateChange(permissionState));
}

/** The screen to go to from one that keeps crashing, unless that is the one. */
function wayOutOf(name: string) {
  const home = store.getState().authState.authToken ? 'Dashboard' : 'InitialCarouselScreen';
  const isHome = name === home || name === 'DashboardHome';
  return isHome ? undefined : { title: 'Home', onPress: () => replaceStack(home) };
}

type ScreenLayoutProps = { children: ReactElement; route: RouteProp<ParamListBase> };

/** Every stack's `screenLayout`: a crash stays in its screen, and nothing shows while a screen's code is on its way. */
export const screenLayout = ({ children, route }: ScreenLayoutProps) => (
  <Boundary onRetry={(crashes) => crashes > 1 && forgetLoaded()} wayOut={wayOutOf(route.name)}>
    <Suspense fallback={null}>{children}</Suspense>
  </Boundary>
);
