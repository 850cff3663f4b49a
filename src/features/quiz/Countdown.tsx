import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { playSign } from '@/assets/common/pictures';
import { pause } from '@/assets/icons';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useSeenLoop } from '@/ui/useSeen';

const SIZE = 42;
const STROKE = 5;
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;
const DISC = 34;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' };

type RingProps = {
  /** None until the first load: the ring is full and stands still. */
  seconds: number | undefined;
  isRunning: boolean;
  onDone: () => void;
};

/** The time that is left. Stopped, it keeps what it has; a new `key` begins anew. */
function Ring({ seconds, isRunning, onDone }: RingProps) {
  const [left] = useState(() => new Animated.Value(1));
  const rest = useRef(1);
  const finish = useEffectEvent(onDone);

  useEffect(() => {
    if (!isRunning || !seconds) return;
    const counting = Animated.timing(left, {
      toValue: 0,
      duration: rest.current * seconds * 1000,
      easing: Easing.linear,
      useNativeDriver: false,
      isInteraction: false,
    });
    counting.start(({ finished }) => finished && finish());
    return () =>
      left.stopAnimation((value) => {
        rest.current = value;
      });
  }, [left, isRunning, seconds]);

  const dashOffset = left.interpolate({ inputRange: [0, 1], outputRange: [LENGTH, 0] });
  return (
    <Svg width={SIZE} height={SIZE} style={styles.ring}>
      <Circle {...ring} stroke="rgba(255, 255, 255, 0.2)" />
      <AnimatedCircle
        {...ring}
        stroke="#FFAD0A"
        strokeLinecap="round"
        strokeDasharray={[LENGTH]}
        strokeDashoffset={dashOffset}
      />
    </Svg>
  );
}

const slide = (offset: Animated.Value, toValue: number) =>
  Animated.timing(offset, {
    toValue,
    delay: 800,
    duration: 1000,
    easing: Easing.bezier(0.65, 0, 0.35, 0),
    useNativeDriver: true,
    isInteraction: false,
  });

/** The quiz's number and the sign that a tap pauses, in turn. */
function NumberAndPause({ number }: { number: number | undefined }) {
  const [offset] = useState(() => new Animated.Value(0));
  useSeenLoop(() => Animated.sequence([slide(offset, -DISC), slide(offset, 0)]));

  return (
    <Animated.View style={[styles.strip, { transform: [{ translateX: offset }] }]}>
      <View style={styles.cell}>
        <QuizNumber number={number} />
      </View>
      <View style={styles.cell}>
        <SvgImage source={{ uri: pause('#FFF') }} style={styles.pause} />
      </View>
    </Animated.View>
  );
}

const QuizNumber = ({ number }: { number: number | undefined }) => (
  <TextComponent variant="PoppinExtraBold16" style={styles.text}>
    {number}
  </TextComponent>
);

type CountdownProps = RingProps & {
  /** Counts the countdowns: each begins with the full time. */
  round: number;
  number: number | undefined;
  count: number;
  /** The user let it run, though it may have to wait. */
  isOn: boolean;
  isAnswered: boolean;
  onToggle: () => void;
};

/** Which quiz this is, out of how many, and how much time it has left. A tap pauses it. */
export function Countdown({ round, number, count, isOn, isAnswered, onToggle, ...ringProps }: CountdownProps) {
  return (
    <Touchable
      aria-label={`Quiz ${number ?? 0} of ${count}, ${isOn ? 'pause' : 'go on'}`}
      hitSlop={8}
      onPress={onToggle}
      style={styles.pill}
    >
      <View style={styles.circle}>
        <Ring key={round} {...ringProps} />
        <View style={styles.disc}>
          {isAnswered ? (
            <QuizNumber number={number} />
          ) : isOn ? (
            <NumberAndPause number={number} />
          ) : (
            <SvgImage source={{ uri: playSign() }} style={styles.play} />
          )}
        </View>
      </View>
      <TextComponent variant="PoppinExtraBold16" style={styles.text}>
        {`of ${count}`}
      </TextComponent>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 4,
    paddingRight: 12,
    borderRadius: 25,
    backgroundColor: 'rgba(1, 9, 24, 0.25)',
  },
  circle: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  // It empties from the top.
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: '#0D246B',
    overflow: 'hidden',
  },
  strip: { flexDirection: 'row', alignSelf: 'flex-start', width: 2 * DISC },
  cell: { width: DISC, height: DISC, alignItems: 'center', justifyContent: 'center' },
  text: { color: '#FFF' },
  pause: { width: 16, height: 16 },
  play: { width: 14, height: 16, marginLeft: 2 },
});
