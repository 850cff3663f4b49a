import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { appNotification } from '@/api/appNotification';
import { now } from '@/common/clock';
import { useBackPress } from '@/navigation/back';
import { navigationRef } from '@/navigation/navigation';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** How long the second press may take. */
const TIME = 2000;

type State = NavigationState | PartialState<NavigationState>;

/** The same state without the screens that lie beneath the one in front, in this stack and in those inside it. */
function frontOf(state: State): State {
  const front = state.index ?? state.routes.length - 1;
  const routes = state.routes.map((route, at) =>
    at === front && route.state ? { ...route, state: frontOf(route.state) } : route,
  );
  return { ...state, ...(state.type === 'stack' ? { index: 0, routes: [routes[front]] } : { routes }) } as State;
}

/** Removes the screens beneath the home, so that the phone's back button leaves the app. */
function forgetScreensBeneath() {
  const root = navigationRef.getRootState();
  if (root) navigationRef.dispatch({ ...CommonActions.reset(frontOf(root) as NavigationState), target: root.key });
}

/** From the home, the second press of the phone's back button leaves the app. */
export function useExitOnSecondPress() {
  const isFocused = useScreenFocus();
  const firstPress = useRef<number>(undefined);

  useEffect(() => {
    if (isFocused) firstPress.current = undefined;
  }, [isFocused]);

  useBackPress(() => {
    const isSecond = firstPress.current !== undefined && now() - firstPress.current < TIME;
    if (isSecond) {
      forgetScreensBeneath();
      return false;
    }
    firstPress.current = now();
    appNotification('success', 'Press back again to exit!', '');
    return true;
  });
}
