import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type ListViewToken } from 'react-native';
import { useAppStatus } from './useAppStatus';
import { useScreenFocus } from './useScreenFocus';

const InWindow = createContext(true);

/**
 * Whether the user can see the caller: the app is in front, the screen has the focus, and the caller's `SeenRow`, if it
 * has one, is within the window. An animation that can't be seen has to stop: each frame costs battery, and in a browser
 * the whole page is layered anew for it.
 */
export function useSeen() {
  const isInWindow = useContext(InWindow);
  const isFocused = useScreenFocus();
  return useAppStatus() === 'active' && isFocused && isInWindow;
}

/** Repeats an animation without end, while it can be seen. */
export function useSeenLoop(animation: () => Animated.CompositeAnimation) {
  const isSeen = useSeen();
  const begin = useEffectEvent(() => Animated.loop(animation()));
  useEffect(() => {
    if (!isSeen) return;
    const loop = begin();
    loop.start();
    return () => loop.stop();
  }, [isSeen]);
}

type Rows = Map<string, (isInWindow: boolean) => void>;

/** Finds the rows of a list that are within the window: `list` is for the list, `rows` for each `SeenRow`. */
export function useSeenRows() {
  // A list takes no other listener later.
  const [seenRows] = useState(() => {
    const rows: Rows = new Map();
    const onViewableItemsChanged = ({ changed }: { changed: ListViewToken[] }) => {
      for (const { key, isViewable } of changed) rows.get(key)?.(isViewable);
    };
    return { rows, list: { onViewableItemsChanged, viewabilityConfig: { viewAreaCoveragePercentThreshold: 0 } } };
  });
  return seenRows;
}

/** A row of such a list, under its key there. */
export function SeenRow({ rows, name, children }: { rows: Rows; name: string; children: ReactNode }) {
  const [isInWindow, setIsInWindow] = useState(false);
  useEffect(() => {
    rows.set(name, setIsInWindow);
    return () => void rows.delete(name);
  }, [rows, name]);
  return <InWindow value={isInWindow}>{children}</InWindow>;
}
