import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { appNotification } from '@/api/appNotification';
import { now } from '@/common/clock';
import { useBackPress } from '@/navigation/back';
import { navigationRef } from '@/navigation/navigation';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** How long the second press may take. */
const TIME = 2000;

/** Nothing that lies beneath the home is gone back to: the phone then leaves the app. */
function forgetScreensBeneath() {
  const root = navigationRef.getRootState();
  if (root && root.routes.length > 1) {
    const state = { ...root, index: 0, routes: root.routes.slice(-1) };
    navigationRef.dispatch({ ...CommonActions.reset(state), target: root.key });
  }
}

/** The phone's back button leaves the app from here, but not by accident. */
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
