import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { sectionAt, sectionEnds } from './sections';

/** Until the page has been laid out anew. */
const BEFORE_JUMP = 100;
/** While a tap on a tab scrolls the page, the passing sections don't select their tabs. */
const JUMP = 1000;

/** Selects the tab of the section that is being read, and scrolls to the section of a tapped tab. */
export function useSectionTabs(count: number) {
  const page = useRef<ScrollViewInstance>(null);
  const [active, setActive] = useState(0);
  const header = useRef(0);
  const heights = useRef<number[]>([]);
  const lastOffset = useRef(0);
  const isJumping = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // Once the header has gone, the pinned tabs lie where it began. A plan may have fewer sections than the one before.
  const ends = () => sectionEnds(header.current, heights.current.slice(0, count));

  const jump = (to: () => number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      isJumping.current = true;
      page.current?.scrollTo({ y: to(), animated: true });
      timer.current = setTimeout(() => {
        isJumping.current = false;
      }, JUMP);
    }, BEFORE_JUMP);
  };

  return {
    page,
    active: Math.min(active, Math.max(0, count - 1)),
    toSection: (index: number) => {
      setActive(index);
      jump(() => ends()[index - 1] ?? 0);
    },
    /** Scrolls to the add-ons, which follow the last section. */
    toEnd: () => jump(() => ends().at(-1) ?? 0),
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      header.current = nativeEvent.layout.height;
    },
    onSectionLayout: (index: number) => (event: LayoutChangeEvent) => {
      heights.current[index] = event.nativeEvent.layout.height;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const moved = contentOffset.y - lastOffset.current;
      if (isJumping.current || count === 0 || Math.abs(moved) < 3) return;
      lastOffset.current = contentOffset.y;
      setActive(
        sectionAt({
          y: contentOffset.y,
          moved,
          ends: ends(),
          height: layoutMeasurement.height,
          contentHeight: contentSize.height,
        }),
      );
    },
  };
}
