/*
 * Lays a text on a tinted strip and moves a pale, tilted bar to and fro behind it. The strip
 * measures itself first, since the bar's path depends on the width. That width is also the bar's
 * key, so a new width mounts a new bar with a path that fits.
 */
import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { TextComponent } from '@/ui/TextComponent';
import { useSeenLoop } from '@/ui/useSeen';

const START = -50;

/** A text of two lines, with a light that passes behind it to and fro. */
export function ShimmerText({ children }: { children: string }) {
  const [width, setWidth] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.strip}>
      {width > 0 && <Light key={width} width={width} />}
      <TextComponent variant="DMSansMedium12" numberOfLines={2} style={styles.text}>
        {children}
      </TextComponent>
    </View>
  );
}

function Light({ width }: { width: number }) {
  const [place] = useState(() => new Animated.Value(START));
  // An endless loop that counted as an interaction would hold back work waiting for interactions
  // to end.
  const sweep = (toValue: number, duration: number) =>
    Animated.timing(place, { toValue, duration, easing: Easing.linear, useNativeDriver: true, isInteraction: false });
  // The style's left of -50 adds to the translation: at a width of 300 the bar runs from -100 to
  // 310, before the tilt.
  useSeenLoop(() => Animated.sequence([sweep(width + 60, 1500), sweep(START, 1125)]));
  return <Animated.View style={[styles.light, { transform: [{ translateX: place }, { rotate: '30deg' }] }]} />;
}

const styles = StyleSheet.create({
  strip: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: '82%',
    minHeight: 40,
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: 'rgba(30, 86, 255, 0.08)',
    pointerEvents: 'none',
  },
  light: { position: 'absolute', left: START, width: 40, height: 80, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  text: { textAlign: 'center', color: '#374257' },
});
