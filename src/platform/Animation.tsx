import LottieView from 'lottie-react-native';
import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type AnimationData, animationBox } from './animationBox';

export type { AnimationData };

export interface AnimationHandle {
  /** From the first frame, or between two frames. */
  play(from?: number, to?: number): void;
  pause(): void;
  /** From where it stands. */
  resume(): void;
  /** Back to the first frame, and still. */
  reset(): void;
}

export interface AnimationProps {
  source: AnimationData;
  ref?: Ref<AnimationHandle>;
  /** Without a height it takes the one that fits the animation to its width. */
  style?: StyleProp<ViewStyle>;
  /** True when left out, as is `loop`. */
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  /** When an animation without a loop has reached its end. */
  onFinish?: () => void;
}

export function Animation({
  source,
  ref,
  style,
  autoPlay = true,
  loop = true,
  speed = 1,
  resizeMode = 'contain',
  onFinish,
}: AnimationProps) {
  const view = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play: (from, to) => view.current?.play(from ?? source.ip, to ?? source.op),
    pause: () => view.current?.pause(),
    resume: () => view.current?.resume(),
    reset: () => view.current?.reset(),
  }));

  return (
    <LottieView
      ref={view}
      source={source as ComponentProps<typeof LottieView>['source']}
      style={animationBox(source, style)}
      autoPlay={autoPlay}
      loop={loop}
      speed={speed}
      resizeMode={resizeMode}
      onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
    />
  );
}
