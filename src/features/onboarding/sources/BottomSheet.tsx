/*
 * Lays out a sheet at the lower edge of a layer: a pressable area fills the space above it and
 * calls `onClose`, and the children scroll inside.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, SIZES } from '@/theme/theme';
import { SheetLayer } from '@/ui/SheetLayer';

/** A sheet that a tap beside it closes. */
export function BottomSheet({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  // The inset keeps the last child clear of the system bar: an inset of 34 gives a padding of 58.
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetLayer onClose={onClose}>
      <Pressable aria-label="Close sheet" role="button" onPress={onClose} style={styles.outside} />
      <View style={styles.handle} />
      <View style={styles.sheet}>
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>{children}</ScrollView>
      </View>
    </SheetLayer>
  );
}

/**
 * The sheet grows with its content up to 80% of the screen height, 640 on a screen of 800; beyond
 * that the content scrolls.
 */
const styles = StyleSheet.create({
  outside: { flex: 1 },
  handle: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    marginBottom: 8,
    borderRadius: 2,
    backgroundColor: COLORS.whiteColor,
  },
  sheet: {
    flexShrink: 1,
    maxHeight: SIZES.height * 0.8,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.whiteColor,
    overflow: 'hidden',
  },
  content: { gap: 12, paddingTop: 24, paddingHorizontal: 16 },
});
