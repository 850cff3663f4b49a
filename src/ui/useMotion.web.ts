import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { EasingFunction } from 'react-native';
import type { Away, MotionProps } from './useMotion';

const STEPS = 20;

const curve = (easing: EasingFunction) =>
  `linear(${Array.from({ length: STEPS + 1 }, (_, step) => easing(step / STEPS).toFixed(3)).join()})`;

const frame = ({ opacity = 1, scale = 1, translateX = 0, translateY = 0 }: Away): Keyframe => ({
  opacity,
  scale,
  translate: `${translateX}px ${translateY}px`,
});

/** The browser moves the view by itself. React Native's own animations would draw it anew for each frame. */
export function useMotion({ from, to, isLeaving, delay, duration, easing, onEnd }: MotionProps) {
  const view = useRef<HTMLDivElement>(null);
  /** Where the motion before was broken off or has ended. */
  const start = useRef(frame(from));
  const move = useEffectEvent(() => {
    const goal = frame((isLeaving && to) || {});
    const fill = isLeaving ? 'both' : 'backwards';
    return view.current?.animate([start.current, goal], { delay, duration, easing: curve(easing), fill });
  });
  const end = useEffectEvent(() => onEnd?.());
  useLayoutEffect(() => {
    const element = view.current;
    const way = move();
    way?.addEventListener('finish', () => end());
    return () => {
      if (element) {
        const { opacity, scale, translate } = getComputedStyle(element);
        start.current = { opacity, scale, translate };
      }
      way?.cancel();
    };
  }, [isLeaving]);
  return { ref: view, style: undefined };
}
