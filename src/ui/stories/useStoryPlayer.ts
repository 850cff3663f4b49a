import { useState } from 'react';
import type { SvgImageProps } from '../SvgImage';
import { useSeen } from '../useSeen';

export interface StoryPlayer {
  count: number;
  current: number;
  /** False while it waits for the picture and while nobody looks: the bar on show is empty and its time stands still. */
  isRunning: boolean;
  /** Shows the next story, or the story at that place. The first follows the last, and the other way round. */
  move: (to?: number) => void;
  /** For the `SvgImage` of the story on show. Only a player that waits for pictures needs them. */
  pictureProps: Required<Pick<SvgImageProps, 'onLoadingStart' | 'onLoadingEnd'>>;
}

type StoryPlayerOptions = {
  /** The ten seconds of a story begin when its picture is drawn. One that never comes stays until a tap. */
  waitsForPicture?: boolean;
};

/**
 * Which of so many stories is on show. The caller draws its picture and takes the taps on it. After a reload that
 * leaves fewer stories the first one is shown.
 */
export function useStoryPlayer(count: number, { waitsForPicture = false }: StoryPlayerOptions = {}): StoryPlayer {
  const [position, setPosition] = useState(0);
  const [isDrawn, setIsDrawn] = useState(false);
  const isSeen = useSeen();
  const current = position < count ? position : 0;

  return {
    count,
    current,
    isRunning: isSeen && (isDrawn || !waitsForPicture),
    move: (to = current + 1) => setPosition(to < 0 ? count - 1 : to % Math.max(count, 1)),
    pictureProps: { onLoadingStart: () => setIsDrawn(false), onLoadingEnd: () => setIsDrawn(true) },
  };
}
