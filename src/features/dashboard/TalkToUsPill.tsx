import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { headset } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface TalkToUsPillProps {
  /** How far the page is scrolled. */
  scrollY?: Animated.Value;
  onPress?: () => void;
}

/** The way to a person, at the right edge. It draws back while the page is scrolled. */
export function TalkToUsPill({ scrollY, onPress }: TalkToUsPillProps) {
  const [slide] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const id = scrollY?.addListener(({ value }) =>
      Animated.timing(slide, { toValue: value === 0 ? 0 : 75, duration: 100, useNativeDriver: true }).start(),
    );
    return () => {
      if (id) scrollY?.removeListener(id);
    };
  }, [scrollY, slide]);

  return (
    <Animated.View style={[styles.place, { transform: [{ translateX: slide }] }]}>
      <Touchable onPress={onPress} style={styles.pill}>
        <SvgImage source={{ uri: headset(ink.onDark) }} style={styles.icon} />
        <TextComponent variant="DMSansBold12" numberOfLines={1} style={styles.label}>
          Talk to us
        </TextComponent>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 40, right: 5 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: 105,
    height: 40,
    borderRadius: 30,
    backgroundColor: ink.text,
  },
  icon: { width: 16, height: 16 },
  label: { color: ink.onDark },
});
