import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { type ReactElement, type ReactNode, Suspense } from 'react';
import { sameSession } from '@/common/session';
import { replaceStack } from '@/navigation/navigation';
import { type RootState, store } from '@/store';
import { phoneOnly, putBack } from '@/store/root';
import { Boundary } from './Boundary';

/**
 * On the second "Retry" in a row, drops the data that the back-end will send again: a record that crashes a screen is
 * saved too, and would crash it at each start. The returned function puts the data back, for a screen that crashes
 * without them as well.
 */
function forgetLoaded(crashes: number) {
  if (crashes < 2) return undefined;
  const held = store.getState();
  const isCurrent = sameSession();
  store.dispatch(putBack(Object.fromEntries(phoneOnly.map((key) => [key, held[key]]))));
  const emptied = store.getState();
  return () => {
    if (!isCurrent()) return;
    // Data that have come or changed since are newer.
    const changed = Object.entries(store.getState()).filter(
      ([key, value]) => value !== emptied[key as keyof RootState],
    );
    store.dispatch(putBack({ ...held, ...Object.fromEntries(changed) }));
  };
}

/** The way out of a screen that keeps crashing. The home itself has none. */
function wayOutOf(name: string) {
  const home = store.getState().authState.authToken ? 'Dashboard' : 'InitialCarouselScreen';
  const isHome = name === home || name === 'DashboardHome';
  return isHome ? undefined : { title: 'Home', onPress: () => replaceStack(home) };
}

type ScreenLayoutProps = { children: ReactElement; route: RouteProp<ParamListBase> };

/** The `screenLayout` of each stack: a crash stays within its screen, and a screen is empty until its code has come. */
export const screenLayout = ({ children, route }: ScreenLayoutProps) => (
  <Boundary onRetry={forgetLoaded} wayOut={wayOutOf(route.name)}>
    <Suspense fallback={null}>{children}</Suspense>
  </Boundary>
);

/** For a part of a screen: if it crashes, the rest of the screen stays. */
export const Contained = ({ children }: { children: ReactNode }) => (
  <Boundary onRetry={forgetLoaded}>{children}</Boundary>
);
