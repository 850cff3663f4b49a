/*
 * Shows four risks in a strip that scrolls sideways, with a row of dots that follows the
 * scrolling. The scroll position goes straight into one animated value, and each dot derives its
 * width and colour from it, so scrolling moves the dots without rendering the component again.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { withoutCritical, withoutFamily, withoutHealth, withoutHome } from '@/assets/risk/report';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

const cards = [
  ['Health', 'Event could lead to significant expenses', withoutHealth],
  ['Family', 'Your loved ones may face an uncertain future', withoutFamily],
  ['Critical', 'Major health issues can lead to financial loss', withoutCritical],
  ['Home', 'Theft of valuable items can lead to financial strain', withoutHome],
] as const;

/** The strip ends before its last card is at the start: a dot stands for less than a card. */
const DOT = 96;

/** The risks of a life without insurance. */
export function WithoutCover() {
  // Kept in state so that every render uses the same value; a new one would start at 0 while the
  // strip stays scrolled.
  const [offset] = useState(() => new Animated.Value(0));
  // The native driver is off because the offset drives width and background colour, which it can't
  // animate.
  return (
    <View style={styles.section}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: false })}
        contentContainerStyle={styles.strip}
      >
        {cards.map(([title, text, picture]) => (
          <View key={title} style={styles.card}>
            <TextComponent variant="DMSansRegular12" style={{ color: ink.muted }}>
              {title}
            </TextComponent>
            <SvgImage source={{ uri: picture }} style={styles.picture} />
            <TextComponent variant="DMSansMedium14" style={styles.text}>
              {text}
            </TextComponent>
          </View>
        ))}
      </Animated.ScrollView>
      <View style={styles.dots}>
        {cards.map(([title], at) => {
          // A dot is at its peak when the offset is `at * DOT` and fades out over 96 to each side.
          // At offset 48 the first two dots are both halfway, 18 wide; at 96 the second is 28 and
          // the others 8. Without the clamp the line would run on: the first dot would have a
          // width of -12 at offset 192.
          const near = <Output extends number | string>(outputRange: Output[]) =>
            offset.interpolate({
              inputRange: [at - 1, at, at + 1].map((place) => place * DOT),
              outputRange,
              extrapolate: 'clamp',
            });
          return (
            <Animated.View
              key={title}
              style={[styles.dot, { width: near([8, 28, 8]), backgroundColor: near(['#B1B8C7', ink.text, '#B1B8C7']) }]}
            />
          );
        })}
      </View>
    </View>
  );
}

/**
 * A card takes 151 + 2 × 8 = 167 of the strip, more than the 96 that a dot stands for. Changing
 * the card's width or margins shifts where the strip ends, so `DOT` has to be checked with them.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  strip: { paddingHorizontal: 14 },
  card: {
    alignItems: 'center',
    gap: 8,
    width: 151,
    marginHorizontal: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  picture: { width: 127, height: 100 },
  text: { textAlign: 'center', color: ink.text },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { height: 8, borderRadius: 4 },
});
