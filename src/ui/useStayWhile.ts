import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import { PATIENCE } from '@/common/inTime';
import { useBackPress } from '@/navigation/back';
import { leaveScreen } from '@/navigation/navigation';
import { useScreenFocus } from './useScreenFocus';

/**
 * Keeps the user from leaving the screen, or the stack around it, by a back swipe. Don't use it if one of the two
 * routes has `noBackSwipe`, because the swipe is allowed again afterwards.
 */
export function useNoSwipeBack(isOn = true) {
  const navigation = useNavigation();
  const isFocused = useScreenFocus();
  useEffect(() => {
    if (!isFocused || !isOn) return;
    const stacks = [navigation, navigation.getParent()];
    const allow = (gestureEnabled: boolean) => {
      for (const stack of stacks) stack?.setOptions({ gestureEnabled } as object);
    };
    allow(false);
    return () => allow(true);
  }, [isFocused, isOn, navigation]);
}

/**
 * While `isOn`, only the page's own buttons lead away from it: neither the phone's back button nor a back swipe. As with
 * `useNoSwipeBack`, its routes must not have `noBackSwipe`.
 */
export function useStay(isOn = true) {
  useNoSwipeBack(isOn);
  useBackPress(() => isOn);
}

/**
 * For a page or a sheet that sends the user's answers. Until they have arrived, the user can't go back and change them,
 * because the first answers might arrive last. After half a minute `mustStay` ends. The save goes on, so let the next one
 * of the same record wait for it (`turns`). Call `hold` when the user wants to leave: it gives whether that has to wait,
 * and tells whoever leaves during the save that nothing is sure.
 */
export function useHold(isSending: boolean) {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (!isSending) return;
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [isSending]);

  const mustStay = isSending && !isLong;
  const hold = () => {
    if (isSending && isLong) appNotification('error', 'No answer yet', 'Please check later whether it was saved');
    return mustStay;
  };
  return { mustStay, hold };
}

/**
 * `useHold` for a whole page. Returns the way back for the page's header, which `leave` may replace. Disable the page's
 * other ways out.
 */
export function useStayWhile(isSending: boolean, leave = leaveScreen) {
  const { mustStay, hold } = useHold(isSending);
  useNoSwipeBack(mustStay);
  useBackPress(hold);
  return () => {
    if (!hold()) leave();
  };
}
