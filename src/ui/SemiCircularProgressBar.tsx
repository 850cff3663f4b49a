import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getRiskValues, knownPercent } from '@/common/rules/risk';
import { useAppSelector } from '@/store';
import { TextComponent } from './TextComponent';
import { useScreenFocus } from './useScreenFocus';

export interface SemiCircularProgressBarProps {
  /** False for light texts on a dark ground. It has nothing to do with the route parameter `fromOB`. */
  fromOb?: boolean;
}

const SIZE = 150;
const STROKE = 25;
const RADIUS = (SIZE - STROKE) / 2;
/** Two thirds of a circle, open at the bottom. */
const LENGTH = (RADIUS * 4 * Math.PI) / 3;
const side = RADIUS * Math.cos(Math.PI / 6);
const ends = SIZE / 2 + RADIUS / 2;
const arc = {
  d: `M${SIZE / 2 - side} ${ends}A${RADIUS} ${RADIUS} 0 1 1 ${SIZE / 2 + side} ${ends}`,
  fill: 'none',
  strokeWidth: STROKE,
  strokeLinecap: 'round',
} as const;

const marks = [
  { value: 0, left: 21.8, top: 121.3 },
  { value: 25, left: -11.5, top: 31.5 },
  { value: 50, left: 67, top: -20 },
  { value: 75, left: 148.4, top: 31.2 },
  { value: 100, left: 114.2, top: 121.3 },
];

function colorsOf(percent: number) {
  if (percent >= 75) {
    return { arc: 'rgba(14, 178, 110, 1)', pill: 'rgba(14, 178, 110, 0.1)', text: 'rgba(14, 178, 110, 1)' };
  }
  if (percent >= 45) {
    return { arc: 'rgba(255, 207, 57, 1)', pill: 'rgba(255, 207, 57, 0.1)', text: 'rgba(210, 162, 12, 1)' };
  }
  return { arc: 'rgba(241, 81, 57, 1)', pill: 'rgba(253, 229, 226, 1)', text: 'rgba(241, 81, 57, 1)' };
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** How much of the needed cover the user holds. */
export function SemiCircularProgressBar({ fromOb = true }: SemiCircularProgressBarProps) {
  const known = knownPercent(
    useAppSelector(({ homeState }) => homeState.dashboardData?.calculator?.overallCoveragePercent),
  );
  const percent = known ?? 0;
  const colors = colorsOf(percent);
  const { text: risk } = getRiskValues(known);
  const textColor = fromOb ? 'rgba(7, 12, 26, 1)' : '#FFF';
  const isFocused = useScreenFocus();
  const [fill] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // If the value has changed on another screen, the change is animated when the user returns.
    if (!isFocused) return;
    const filling = Animated.timing(fill, {
      toValue: percent,
      duration: 800,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
      isInteraction: false,
    });
    filling.start();
    return () => filling.stop();
  }, [fill, percent, isFocused]);

  // Moved away by a little more than its length, because the round end of an empty arc would show otherwise.
  const dashOffset = fill.interpolate({ inputRange: [0, 100], outputRange: [LENGTH + 1, 0], extrapolate: 'clamp' });

  return (
    <View style={styles.box}>
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`}>
        <Path {...arc} stroke="rgba(235, 238, 245, 1)" />
        <AnimatedPath
          {...arc}
          stroke={colors.arc}
          strokeDasharray={[LENGTH, 2 * LENGTH]}
          strokeDashoffset={dashOffset}
        />
      </Svg>
      {known !== undefined && (
        <View style={styles.middle}>
          <TextComponent variant="PoppinBold22" style={{ color: textColor }}>
            {percent} %
          </TextComponent>
          <TextComponent variant="PoppinSemiBold12" style={{ color: textColor }}>
            covered
          </TextComponent>
        </View>
      )}
      {marks.map(({ value, ...place }) => (
        <View key={value} aria-hidden style={[styles.mark, place]}>
          <TextComponent variant="PoppinRegular12" style={{ color: fromOb ? 'rgba(144, 150, 166, 1)' : '#BFCCF1' }}>
            {value}
          </TextComponent>
        </View>
      ))}
      {!!risk && (
        <View style={[styles.caption, { backgroundColor: colors.pill }]}>
          <TextComponent variant="PoppinSemiBold10" style={{ color: colors.text }}>
            {risk}
          </TextComponent>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Room for the marks around the ring.
  box: { width: SIZE, height: SIZE, marginTop: 20, marginHorizontal: 20 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute' },
  caption: {
    position: 'absolute',
    bottom: 20,
    alignSelf: 'center',
    minHeight: 18,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 9,
  },
});
