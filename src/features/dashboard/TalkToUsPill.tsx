import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { headset } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const HEIGHT = 40;
const BOTTOM = 40;
const DRAWN_BACK = 75;

/** Whether the pill lies over this part of the page, which is given as it stands before any scrolling. */
export const isUnderPill = (part: { y: number; height: number }, pageHeight: number) =>
  part.y < pageHeight - BOTTOM && part.y + part.height > pageHeight - BOTTOM - HEIGHT;

interface TalkToUsPillProps {
  /** How far the page is scrolled. */
  scrollY?: Animated.Value;
  /** Stays at the edge, where it would cover another button. */
  isDrawnBack?: boolean;
  onPress?: () => void;
}

/** Opens the talk with an adviser. It sits at the right edge and draws back while the page is scrolled. */
export function TalkToUsPill({ scrollY, isDrawnBack, onPress }: TalkToUsPillProps) {
  const [slide] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const id = scrollY?.addListener(({ value }) =>
      Animated.timing(slide, { toValue: value === 0 ? 0 : DRAWN_BACK, duration: 100, useNativeDriver: true }).start(),
    );
    return () => {
      if (id) scrollY?.removeListener(id);
    };
  }, [scrollY, slide]);

  return (
    <Animated.View style={[styles.place, { transform: [{ translateX: isDrawnBack ? DRAWN_BACK : slide }] }]}>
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
  place: { position: 'absolute', bottom: BOTTOM, right: 5 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: 105,
    height: HEIGHT,
    borderRadius: 30,
    backgroundColor: ink.text,
  },
  icon: { width: 16, height: 16 },
  label: { color: ink.onDark },
});
