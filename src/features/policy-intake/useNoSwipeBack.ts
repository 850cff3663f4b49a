import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** The answers on their way to the server can't be taken back by a swipe, nor by the one of the stack around. */
export function useNoSwipeBack(
  navigation: NativeStackNavigationProp<AddPolicyParamList, 'PolicyView' | 'PolicyViewRouter'>,
  isOn = true,
) {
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
