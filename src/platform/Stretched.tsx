import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { frame } from './frame';

/**
 * All sizes are worked out once, from `frame`. In a window of another width, as when a phone is unfolded, the app is
 * drawn larger or smaller as a whole, so that nothing is cut off. `insets` are those of its place in the window.
 */
export function Stretched({ insets, children }: { insets: EdgeInsets; children: ReactNode }) {
  const scale = useWindowDimensions().width / frame.width;
  const { top, right, bottom, left } = insets;
  const own = { top: top / scale, right: right / scale, bottom: bottom / scale, left: left / scale };
  const side = `${100 / scale}%` as const;
  return (
    <View
      // Or the phone would take the app out of its window, and put it back, when this view begins to matter.
      collapsable={false}
      style={scale === 1 ? styles.window : [styles.stretched, { width: side, height: side, transform: [{ scale }] }]}
    >
      <SafeAreaInsetsContext.Provider value={own}>{children}</SafeAreaInsetsContext.Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  stretched: { transformOrigin: 'top left' },
});
