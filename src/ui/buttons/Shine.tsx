import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useSeen } from '../useSeen';

const START = -50;
const BAND = 40;

type ShineProps = {
  isOn: boolean;
  /** The width of the button that it sweeps over. */
  width: number;
};

/** A light band that sweeps across a button and back. Switched off and on again, it continues from the same place. */
export function Shine({ isOn, width }: ShineProps) {
  const [offset] = useState(() => new Animated.Value(START));
  const isSeen = useSeen();
  const isRunning = isOn && isSeen && width > 0;
  const end = width + BAND + 20;

  useEffect(() => {
    if (!isRunning) return;
    const sweepTo = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        duration: toValue === end ? 1500 : 1125,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }).start(({ finished }) => finished && sweepTo(toValue === end ? START : end));
    sweepTo(end);
    return () => offset.stopAnimation();
  }, [offset, isRunning, end]);

  if (!isOn) return null;
  return <Animated.View style={[styles.band, { transform: [{ translateX: offset }, { rotate: '30deg' }] }]} />;
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: START,
    width: BAND,
    height: 80,
    opacity: 0.15,
    backgroundColor: '#FFF',
    pointerEvents: 'none',
  },
});
