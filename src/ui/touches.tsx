import { useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { keepFocus, keepPlace } from '@/platform/reader';

/** In milliseconds: nobody sees a control and presses it in less time. */
const UNSEEN = 300;

interface Pause {
  isDrawn: boolean;
  isTapped: boolean;
}

let pause: Pause | undefined;
/** The button that was pressed last, until something new comes into sight. */
let pressed: object | undefined;
const listeners = new Set<() => void>();

function change(next: Pause | undefined) {
  pause = next;
  for (const listener of listeners) listener();
}

/**
 * What has just come into sight takes no touch: the second tap of a double tap was meant for what stood there before.
 * Screens, sheets and whatever takes the place of a pressed button see to it themselves. Call it where the same button
 * leads from step to step.
 */
export function holdTouches() {
  pressed = undefined;
  // All that appears in one picture shares a pause.
  if (pause && !pause.isDrawn) return;
  const mine: Pause = { isDrawn: false, isTapped: false };
  const end = () => {
    if (pause === mine) change(undefined);
  };
  change(mine);
  // It begins with the picture, which takes a slow phone a while.
  requestAnimationFrame(() => {
    mine.isDrawn = true;
    // After a second tap there may be a third one. It lasts no longer, so that whoever goes on tapping gets through.
    setTimeout(() => {
      if (mine.isTapped) setTimeout(end, UNSEEN);
      else end();
    }, UNSEEN);
  });
}

const swallow = () => {
  if (pause) pause.isTapped = true;
  return true;
};

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Lies above the app during the pause. Keys and screen readers press what is under it. */
export function HeldTouches() {
  const isHeld = useSyncExternalStore(
    subscribe,
    () => pause !== undefined,
    () => false,
  );
  return isHeld && <View testID="touches held" onStartShouldSetResponder={swallow} style={styles.cover} />;
}

/**
 * Gives the `onPress` of a button. Screen readers find their way back to the button, and if it goes, what takes its
 * place isn't pressed by the second tap of a double tap.
 */
export function usePress(onPress: (() => void) | undefined, isResting: boolean) {
  const button = useRef(undefined);
  useLayoutEffect(() => (isResting ? keepFocus() : undefined), [isResting]);
  useLayoutEffect(
    () => () => {
      if (pressed === button) holdTouches();
    },
    [],
  );
  return (event?: GestureResponderEvent) => {
    keepPlace(event?.currentTarget);
    pressed = button;
    onPress?.();
  };
}

const styles = StyleSheet.create({
  // On Android, buttons within a swipe take touches through whatever has no colour.
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.01)' },
});
