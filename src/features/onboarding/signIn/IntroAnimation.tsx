import { useEffect, useRef } from 'react';
import intro1 from '@/assets/onboarding/intro1.json';
import intro2 from '@/assets/onboarding/intro2.json';
import intro3 from '@/assets/onboarding/intro3.json';
import { now } from '@/common/clock';
import { Animation, type AnimationHandle } from '@/platform/Animation';
import { useAppSelector } from '@/store';

const intros = [intro1, intro2, intro3];

/** The animation of one intro slide. It plays once, each time that its slide comes to the front. */
export function IntroAnimation({ slide, isFocused }: { slide: number; isFocused: boolean }) {
  const splashHiddenAt = useAppSelector(({ permissionState }) => permissionState.splashLottieHiddenTS);
  const animation = useRef<AnimationHandle>(null);

  // The stamp is written a second time when the splash has really gone: the first slide must not play beneath it.
  useEffect(() => {
    if (!isFocused || !splashHiddenAt) return;
    const player = animation.current;
    if (slide > 0) {
      player?.play();
      return () => player?.reset();
    }
    const timer = setTimeout(() => player?.play(), Math.max(500 - (now() - splashHiddenAt), 50));
    return () => {
      clearTimeout(timer);
      player?.reset();
    };
  }, [isFocused, slide, splashHiddenAt]);

  return (
    <Animation
      key={slide}
      ref={animation}
      source={intros[slide]!}
      autoPlay={false}
      loop={false}
      style={{ width: '100%', height: '100%' }}
    />
  );
}
