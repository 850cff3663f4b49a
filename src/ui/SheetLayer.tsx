import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Easing, Keyboard, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { platformName } from '@/platform/platformName';
import { SIZES } from '@/theme/theme';
import { AboveKeyboard } from './AboveKeyboard';
import { Overlay, type OverlayLayer } from './Overlay';

export type SheetLayerProps = {
  children: ReactNode;
  /** The colour that covers the screen behind. */
  color?: string;
  /** Called by the back button and Escape. */
  onClose?: () => void;
  /** Whether a tap above the content closes it too. */
  tapCloses?: boolean;
  layer?: OverlayLayer;
  style?: StyleProp<ViewStyle>;
};

/** Covers the screen, and brings its content up from below. While the phone's keyboard is open, it stands on that. */
export function SheetLayer({
  children,
  color = 'rgba(0, 0, 0, 0.7)',
  onClose,
  tapCloses,
  layer,
  style,
}: SheetLayerProps) {
  // An iPhone says only when its keyboard opens: one that is open already would cover the sheet. The sheet's own field may
  // open it again.
  useLayoutEffect(() => {
    if (platformName() === 'ios') Keyboard.dismiss();
  }, []);
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      duration: 260,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [SIZES.height, 0] });

  return (
    <Overlay layer={layer} onClose={onClose}>
      <AboveKeyboard style={styles.layer}>
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity: progress }]} />
        <Animated.View style={[styles.content, { transform: [{ translateY }] }, style]}>
          {tapCloses && <Pressable role="button" aria-label="Close sheet" onPress={onClose} style={styles.free} />}
          {children}
        </Animated.View>
      </AboveKeyboard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, overflow: 'hidden' },
  content: { flex: 1, justifyContent: 'flex-end' },
  free: { flex: 1 },
});
