import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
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
 * For a page that sends the user's answers. Until they have arrived, the user can't go back and change them, because
 * the first answers might arrive last. Returns the way back for the page's header. Disable the page's other ways out.
 */
export function useStayWhile(isSending: boolean) {
  useNoSwipeBack(isSending);
  useBackPress(() => isSending);
  return () => {
    if (!isSending) leaveScreen();
  };
}
