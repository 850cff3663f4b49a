/*
 * Shows four illustrated cards piled on one spot and lets a sideways swipe bring another one to
 * the front. Each card has an animated place number, and its stacking, shift, tilt and size are
 * all worked out from that number, so a turn only has to move the numbers. The resting places are
 * kept apart from the animated ones, which lets a new swipe start while the last turn is still
 * running. React state holds just the lit dot; the movement itself causes no render.
 */
import { useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { bestTreatment, peaceOfMind, savingsSafe, treasuredHome } from '@/assets/risk/report';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/**
 * The values of `first` must use each of the four places once, or two cards would share a place
 * and leave another empty. The number of cards is tied to `places` and to the limits in `turn`.
 */
const cards = [
  {
    title: 'Peace of Mind',
    text: "Rest easy knowing your finances and your family's financial future are fully protected.",
    ground: '#E6EEFE',
    picture: peaceOfMind,
    first: -2,
  },
  {
    title: 'Comprehensive Health Coverage',
    text: 'Complete protection against rising medical costs, giving you access to the best treatment at top hospitals.',
    ground: '#FFFFFF',
    picture: bestTreatment,
    first: 1,
  },
  {
    title: 'Financial Stability During Critical Times',
    text: 'Safeguard your savings when it comes to severe health challenges.',
    ground: '#E4F6EF',
    picture: savingsSafe,
    first: -1,
  },
  {
    title: 'Protection for Your Treasured Home',
    text: 'Keeps your home safe and secure against damages, ensuring your belongings are fully protected.',
    ground: '#FFFFFF',
    picture: treasuredHome,
    first: 0,
  },
];

/** Back, left, front and right. */
const places = [-2, -1, 0, 1];
/**
 * A drag of exactly 50 does nothing; it has to be longer, to either side.
 */
const SWIPE = 50;

/**
 * Turns a place into a style. Each output list is read in the order of `places`, so it needs four
 * entries. At place -1 a card is 30 to the left, 20 up, tilted by -9 degrees, scaled to 0.9 and
 * above only the back card.
 */
function lookAt(place: Animated.Value) {
  const between = <Output extends number | string>(outputRange: Output[]) =>
    place.interpolate({ inputRange: places, outputRange });
  return {
    zIndex: between([0, 1, 3, 2]),
    transform: [
      { translateX: between([0, -30, 0, 30]) },
      { translateY: between([-10, -20, 0, -20]) },
      { rotate: between(['0deg', '-9deg', '0deg', '9deg']) },
      { scale: between([1, 0.9, 1, 0.9]) },
    ],
  };
}

/** A stack of cards. A swipe brings the next card to the front. */
export function CardStack() {
  // The state initialiser keeps the same animated values for the life of the component; new ones
  // on a render would put the cards back where they started.
  const [values] = useState(() => cards.map(({ first }) => new Animated.Value(first)));
  const [current, setCurrent] = useState(0);

  // Built once, so its handlers close over the first render. That is why `setCurrent` takes an
  // updater instead of reading `current`, and why `held` can be a plain array that is changed in
  // place.
  const [{ panHandlers }] = useState(() => {
    const held = cards.map(({ first }) => first);
    const turn = (step: 1 | -1) => {
      // Adding the length keeps the remainder from going negative: from 0 with step -1 it is (0 -
      // 1 + 4) % 4 = 3.
      setCurrent((before) => (before + step + cards.length) % cards.length);
      const moves = values.map((value, at) => {
        // A swipe during the last turn starts from where that ends.
        value.setValue(held[at]!);
        // Places form a ring from -2 to 1. With step 1 the right card goes from 1 to 0, the front,
        // and the back card from -2 to -3, which wraps to 1. With step -1 the right card reaches 2
        // and wraps to -2.
        const next = held[at]! - step;
        held[at] = next > 1 ? -2 : next < -2 ? 1 : next;
        return Animated.timing(value, {
          toValue: next,
          duration: 100,
          easing: Easing.inOut(Easing.ease),
          useNativeDriver: false,
          isInteraction: false,
        });
      });
      // `setValue` in a newer turn stops the running animation, which then reports `finished` as
      // false, so the older turn doesn't place the cards.
      Animated.parallel(moves).start(({ finished }) => {
        if (finished) values.forEach((value, at) => void value.setValue(held[at]!));
      });
    };
    return PanResponder.create({
      // Whatever goes up or down is for the page.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > Math.abs(dy),
      // Once a sideways drag is held, it isn't handed to another responder that asks for it, such
      // as a scrolling parent.
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, { dx }) => {
        // A drag to the right gives step -1, which brings the card on the left to the front; a
        // drag to the left brings the one on the right.
        if (Math.abs(dx) > SWIPE) turn(dx > 0 ? -1 : 1);
      },
    });
  });

  return (
    <View {...panHandlers} style={styles.area}>
      {cards.map(({ title, text, ground, picture }, at) => (
        <Animated.View key={title} style={[styles.card, { backgroundColor: ground }, lookAt(values[at]!)]}>
          <SvgImage source={{ uri: picture }} style={styles.picture} />
          <TextComponent variant="DMSansSemiBold16_4" style={styles.title}>
            {title}
          </TextComponent>
          <TextComponent variant="DMSansMedium14" style={styles.text}>
            {text}
          </TextComponent>
        </Animated.View>
      ))}
      <View style={styles.dots}>
        {cards.map(({ title }, at) => (
          <View key={title} style={[styles.dot, at === current && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const WIDTH = SIZES.width * 0.63;

/**
 * The cards are positioned absolutely and add no height, so the area needs its own: a card ends at
 * 30 + 324 = 354, and the dots lie below that, from 384 to 392. On the web, `pan-y` leaves
 * vertical scrolling to the browser and sideways drags to the handlers.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', width: '100%', height: 400, touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  card: {
    position: 'absolute',
    top: 30,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    width: WIDTH,
    height: 324,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 16,
    boxShadow: '0 4px 12px rgba(7, 12, 26, 0.08)',
  },
  picture: { width: '100%', aspectRatio: 195 / 120 },
  title: { textAlign: 'center', color: ink.text },
  text: { textAlign: 'center', color: ink.muted },
  dots: { position: 'absolute', bottom: 8, flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#B1B8C7' },
  current: { width: 28, backgroundColor: ink.text },
});
