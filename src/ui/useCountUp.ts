import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Counts to a whole number in a second, however large it is. */
export function useCountUp(value: number) {
  const [shown, setShown] = useState(0);
  useEffect(() => {
    const counter = new Animated.Value(0);
    counter.addListener((now) => setShown(Math.floor(now.value)));
    const counting = Animated.timing(counter, {
      toValue: value,
      duration: 1000,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: false,
    });
    counting.start();
    return () => {
      counter.removeAllListeners();
      counting.stop();
    };
  }, [value]);
  return shown;
}
