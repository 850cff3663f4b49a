import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { type ReactElement, Suspense } from 'react';
import { sameSession } from '@/common/session';
import { replaceStack } from '@/navigation/navigation';
import { type RootState, store } from '@/store';
import { putBack } from '@/store/root';
import { Boundary } from './Boundary';

/** What only this phone knows: the session, what has been typed, and what was sent without an answer. */
const own: (keyof RootState)[] = [
  'authState',
  'permissionState',
  'location',
  'intialOnBoardIndex',
  'addPolicyState',
  'accessKeyState',
  'contactState',
  'paymentHandlerState',
];

/**
 * Drops what the back-end will send again. A record that a screen can't draw is saved as well, and would make it crash at
 * every start. What it gives puts all back: a screen that crashes without its data too must not cost the others theirs.
 */
function forgetLoaded() {
  const held = store.getState();
  const isCurrent = sameSession();
  store.dispatch(putBack(Object.fromEntries(own.map((key) => [key, held[key]]))));
  const emptied = store.getState();
  return () => {
    if (!isCurrent()) return;
    // What has come or changed since is newer.
    const changed = Object.entries(store.getState()).filter(
      ([key, value]) => value !== emptied[key as keyof RootState],
    );
    store.dispatch(putBack({ ...held, ...Object.fromEntries(changed) }));
  };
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
  <Boundary onRetry={(crashes) => (crashes > 1 ? forgetLoaded() : undefined)} wayOut={wayOutOf(route.name)}>
    <Suspense fallback={null}>{children}</Suspense>
  </Boundary>
);
