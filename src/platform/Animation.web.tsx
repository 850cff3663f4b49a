import type { AnimationItem, LottiePlayer } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationHandle, AnimationProps } from './Animation';
import { animationBox } from './animationBox';

// The small player, which draws SVG only, comes with the first animation.
const loadPlayer = async (): Promise<LottiePlayer> => (await import('lottie-web/build/player/lottie_light')).default;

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
  const place = useRef<HTMLDivElement>(null);
  const item = useRef<AnimationItem>(undefined);
  /** The last call that came before the player had loaded. */
  const waiting = useRef<(player: AnimationItem) => void>(undefined);
  const finish = useRef(onFinish);
  useEffect(() => {
    finish.current = onFinish;
  });

  const ask = (step: (player: AnimationItem) => void) => {
    if (item.current) step(item.current);
    else waiting.current = step;
  };

  useImperativeHandle(
    ref,
    (): AnimationHandle => ({
      play: (from = source.ip, to = source.op) => ask((player) => player.playSegments([from, to], true)),
      pause: () => ask((player) => player.pause()),
      resume: () => ask((player) => player.play()),
      reset: () => ask((player) => player.goToAndStop(0, true)),
    }),
  );

  useEffect(() => {
    let isGone = false;
    let watch: IntersectionObserver | undefined;
    loadPlayer()
      .then((player) => {
        if (isGone || !place.current) return;
        const started = player.loadAnimation({
          container: place.current,
          renderer: 'svg',
          // The player changes its data.
          animationData: structuredClone(source),
          autoplay: autoPlay,
          loop,
          rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
        });
        started.setSpeed(speed);
        started.addEventListener('complete', () => finish.current?.());
        item.current = started;
        if (loop && autoPlay) {
          // Out of sight, the animation pauses.
          watch = new IntersectionObserver(([entry]) => started[entry?.isIntersecting ? 'play' : 'pause']());
          watch.observe(place.current);
        }
        waiting.current?.(started);
        waiting.current = undefined;
      })
      // If the player doesn't load, the animation's place stays empty.
      .catch(() => undefined);
    return () => {
      isGone = true;
      watch?.disconnect();
      item.current?.destroy();
      item.current = undefined;
    };
  }, [source, autoPlay, loop, speed, resizeMode]);

  return (
    <View style={[{ overflow: 'hidden' }, animationBox(source, style)]} aria-hidden>
      <div ref={place} style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
}
