import { useLayoutEffect, useRef } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import { refreshable } from './refreshable';

/** In pixels: a finger that moves down this far refreshes the list. */
const PULL = 80;

function isAtTop(from: Element | null, list: Element) {
  for (let element = from; element && element !== list; element = element.parentElement) {
    if (element.scrollTop > 0) return false;
  }
  return true;
}

/** The scroll view passes itself as the child, and its own style. */
export function RefreshControl({ refreshing, enabled = true, onRefresh, children, style }: RefreshControlProps) {
  const view = useRef<ViewInstance>(null);
  const start = useRef<number>(undefined);
  const refresh = () => {
    if (enabled && !refreshing) onRefresh?.();
  };
  const latest = useRef(refresh);
  useLayoutEffect(() => {
    latest.current = refresh;
  });

  // In the browser a view's handle is its element.
  const element = () => view.current as unknown as HTMLElement;
  useLayoutEffect(() => refreshable.add(element(), () => latest.current()), []);

  const onTouchStart = ({ nativeEvent }: GestureResponderEvent) => {
    const isPull = isAtTop(nativeEvent.target as unknown as Element, element());
    start.current = isPull ? nativeEvent.touches[0]?.pageY : undefined;
  };
  const onTouchEnd = ({ nativeEvent }: GestureResponderEvent) => {
    const end = nativeEvent.changedTouches[0]?.pageY ?? 0;
    if (start.current !== undefined && end - start.current > PULL) refresh();
    start.current = undefined;
  };

  return (
    <View ref={view} style={style} onTouchStart={onTouchStart} onTouchEnd={onTouchEnd}>
      {children}
      {refreshing && <ActivityIndicator style={styles.spinner} aria-label="Refreshing" />}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#fff',
  },
});
