import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { EasingFunction } from 'react-native';
import type { Away, MotionProps } from './useMotion';

const STEPS = 20;

const curve = (easing: EasingFunction) =>
  `linear(${Array.from({ length: STEPS + 1 }, (_, step) => easing(step / STEPS).toFixed(3)).join()})`;

const frame = ({ opacity = 1, scale = 1, translateX = 0, translateY = 0 }: Away) => ({
  opacity,
  transform: `translate(${translateX}px, ${translateY}px) scale(${scale})`,
});

/** The browser moves the view by itself. React Native's own animations would draw it anew for each frame. */
export function useMotion({ from, to, isLeaving, delay, duration, easing, onEnd }: MotionProps) {
  const view = useRef<HTMLDivElement>(null);
  const move = useEffectEvent(() => {
    const frames = isLeaving ? [frame({}), frame(to ?? {})] : [frame(from), frame({})];
    const fill = isLeaving ? 'both' : 'backwards';
    return view.current?.animate(frames, { delay, duration, easing: curve(easing), fill });
  });
  const end = useEffectEvent(() => onEnd?.());
  useLayoutEffect(() => {
    const way = move();
    way?.addEventListener('finish', () => end());
    return () => way?.cancel();
  }, [isLeaving]);
  return { ref: view, style: undefined };
}
