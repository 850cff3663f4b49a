import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { haptics } from '@/platform/haptics';
import { ink } from '@/theme/ink';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** Like a key that is pressed down. */
export function NextButton({ onPress }: { onPress: () => void }) {
  const [scale] = useState(() => new Animated.Value(1));
  const springTo = (toValue: number) =>
    Animated.spring(scale, { toValue, friction: 8, tension: 40, useNativeDriver: true }).start();
  const press = () => {
    haptics.medium();
    onPress();
  };

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Pressable
        role="button"
        aria-label="Next"
        onPress={press}
        onPressIn={() => springTo(0.9)}
        onPressOut={() => springTo(1)}
        style={styles.base}
      >
        <View style={styles.face}>
          <TextComponent variant="DMSansExtraBold18" style={{ color: ink.onDark }}>
            Next
          </TextComponent>
          <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.arrow} />
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  base: { height: 56, paddingBottom: 8, borderRadius: 16, backgroundColor: '#6095FF' },
  face: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 16,
    backgroundColor: '#0040FF',
  },
  arrow: { width: 20, height: 20 },
});
