import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { placeOf } from './placeOf';
import { MINIMUM_BOTTOM_COUCH_PADDING, MINIMUM_TOP_COUCH_PADDING } from './shared/CouchGuide';

export interface CouchStep {
  title: string;
  content: string;
  /** The element once more, without the ref: the guide draws it above the dark, where it takes no taps. */
  copy: ReactNode;
}

/**
 * Reports an element's place when the tour comes to it. The ref belongs to a `View` around the element. It asks the
 * screen to scroll at most once for each step, so that an element that can't move further is shown where it is; the
 * screen scrolls, and then clears `needScroll`.
 */
export function useCouchStep(elementId: string, { title, content, copy: topDesign }: CouchStep) {
  const dispatch = useAppDispatch();
  const element = useRef<ViewInstance>(null);
  const hasAsked = useRef(false);
  const { height: bottom } = useSafeAreaFrame();
  const isCurrent = useAppSelector(({ couchState }) => couchState.visible && couchState.elementId === elementId);
  const isScrolling = useAppSelector(({ couchState }) => couchState.needScroll);

  const report = useEffectEvent(async () => {
    if (!element.current) return;
    const place = await placeOf(element.current);
    const isNearEdge =
      place.y < MINIMUM_TOP_COUCH_PADDING || place.y + place.height + MINIMUM_BOTTOM_COUCH_PADDING > bottom;
    const needScroll = isNearEdge && !hasAsked.current;
    hasAsked.current ||= needScroll;
    const step = { ...place, topDesign, title, content };
    dispatch(action.couchAction.addStepAndScrollData({ stepsData: { [elementId]: step }, needScroll }));
  });
  useEffect(() => {
    if (!isCurrent) hasAsked.current = false;
    else if (!isScrolling) void report();
  }, [isCurrent, isScrolling]);
  return element;
}
