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
  const hasMoved = useRef(false);
  const move = useEffectEvent(() => {
    const goal = frame((isLeaving && to) || {});
    // Only the first motion has a start. A later one goes on from where the view is.
    const frames = hasMoved.current ? [goal] : [frame(from), goal];
    const fill = hasMoved.current ? 'both' : 'backwards';
    hasMoved.current = true;
    return view.current?.animate(frames, { delay, duration, easing: curve(easing), fill });
  });
  const end = useEffectEvent(() => onEnd?.());
  useLayoutEffect(() => {
    const way = move();
    const finish = () => end();
    way?.addEventListener('finish', finish);
    return () => way?.removeEventListener('finish', finish);
  }, [isLeaving]);
  return { ref: view, style: undefined };
}
