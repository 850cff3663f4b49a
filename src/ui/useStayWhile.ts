import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useBackPress } from '@/navigation/back';
import { leaveScreen } from '@/navigation/navigation';
import { useScreenFocus } from './useScreenFocus';

/**
 * The screen isn't left by a swipe, nor by the one of the stack around. Not for routes with `noBackSwipe`, there or around:
 * the swipe is allowed afterwards.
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
 * For a page that sends the user's answers: nobody can go back meanwhile and change them, because the first answers
 * might arrive last. Returns the way back for the page's header; disable the page's other ways out.
 */
export function useStayWhile(isSending: boolean) {
  useNoSwipeBack(isSending);
  useBackPress(() => isSending);
  return () => {
    if (!isSending) leaveScreen();
  };
}
