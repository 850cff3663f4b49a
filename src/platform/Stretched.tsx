import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type EdgeInsets, SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { frame, stretch } from './frame';

/**
 * All sizes are worked out once, from `frame`. In a window of another size, as when a phone is unfolded, the app is drawn
 * larger or smaller as a whole, so that nothing is cut off. `insets` are those of its place in the window.
 */
export function Stretched({ insets, children }: { insets: EdgeInsets; children: ReactNode }) {
  const window = useWindowDimensions();
  const scale = stretch(window);
  const { top, right, bottom, left } = insets;
  const own = { top: top / scale, right: right / scale, bottom: bottom / scale, left: left / scale };
  const size = { x: 0, y: 0, width: frame.width, height: window.height / scale };
  return (
    <View
      // Or the phone would take the app out of its window, and put it back, when this view begins to matter.
      collapsable={false}
      // A browser ignores clicks on the page of a bank for a while in a view with a transform.
      style={[styles.app, scale === 1 ? styles.whole : { height: `${100 / scale}%`, transform: [{ scale }] }]}
    >
      <SafeAreaFrameContext.Provider value={size}>
        <SafeAreaInsetsContext.Provider value={own}>{children}</SafeAreaInsetsContext.Provider>
      </SafeAreaFrameContext.Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  app: { alignSelf: 'center', width: frame.width, overflow: 'hidden', transformOrigin: 'top' },
});
