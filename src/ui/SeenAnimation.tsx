import { useEffect, useRef } from 'react';
import { Animation, type AnimationHandle, type AnimationProps } from '@/platform/Animation';
import { useSeen } from './useSeen';

/** An animation without an end, for a page that stays open: it stands still while nobody sees it. */
export function SeenAnimation(props: Pick<AnimationProps, 'source' | 'style' | 'speed'>) {
  const view = useRef<AnimationHandle>(null);
  const isSeen = useSeen();
  useEffect(() => {
    if (isSeen) return;
    view.current?.pause();
    return () => view.current?.resume();
  }, [isSeen]);
  return <Animation ref={view} {...props} />;
}
