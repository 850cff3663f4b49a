import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, SIZES } from '@/theme/theme';
import { type FormHandle, FormScroll } from './FormScroll';
import { PressArea } from './PressArea';
import { SheetLayer } from './SheetLayer';

interface BottomSheetProps {
  onClose: () => void;
  /** A tap above closes it, unless this is false. */
  tapCloses?: boolean;
  /** Another sheet stands in front: this one isn't seen, and keeps its place. */
  isCovered?: boolean;
  form?: RefObject<FormHandle | null>;
  children: ReactNode;
}

/** A white sheet that is as high as its content and scrolls when that is too long. */
export function BottomSheet({ onClose, tapCloses = true, isCovered, form, children }: BottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetLayer
      onClose={onClose}
      tapCloses={tapCloses}
      color={isCovered ? 'transparent' : undefined}
      style={isCovered && styles.covered}
    >
      <PressArea onPress={onClose} style={styles.top}>
        <View style={styles.handle} />
      </PressArea>
      <View style={styles.sheet}>
        <FormScroll ref={form} contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
          {children}
        </FormScroll>
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  covered: { opacity: 0 },
  /** A finger is wider than the bar. */
  top: { alignSelf: 'center', paddingTop: 24, paddingHorizontal: 24, paddingBottom: 8 },
  handle: { width: 48, height: 4, borderRadius: 2, backgroundColor: COLORS.whiteColor },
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
