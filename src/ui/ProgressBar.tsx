import { useEffect, useId, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { band1, band2, band3, band4 } from '@/assets/dashboard/pictures';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';

export interface ProgressBarProps {
  /** The overall coverage in per cent; missing until it has been worked out. */
  percentage: number | null | undefined;
  /** On a light ground. */
  dashboard?: boolean;
}

const SIZE = 90;
const DASH = 67.5 * Math.PI;
/** The arc is whole a little beyond 100, as its round ends close the ring before. */
const FULL = 105;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const ring = { cx: 45, cy: 45, r: 35, strokeWidth: 20, fill: 'none' };

const bands = [
  { from: 0, to: 45, picture: band1, width: 80 },
  { from: 46, to: 75, picture: band2, width: 52 },
  { from: 76, to: 90, picture: band3, width: 78 },
  { from: 91, to: 100, picture: band4, width: 70 },
];

/** How well the user is covered: a ring that fills from its foot, the number, and what it means. */
export function ProgressBar({ percentage: known, dashboard = false }: ProgressBarProps) {
  const percentage = known ?? 0;
  const gradient = useId();
  const [fill] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const filling = Animated.timing(fill, {
      toValue: percentage,
      duration: 1000,
      useNativeDriver: false,
      isInteraction: false,
    });
    filling.start();
    return () => filling.stop();
  }, [fill, percentage]);

  const band = bands.find(({ from, to }) => known != null && from <= known && known <= to);
  const color = dashboard ? '#000' : '#fff';
  return (
    <View style={styles.row}>
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`} style={styles.fromTheFoot}>
        <Defs>
          <LinearGradient id={gradient} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#4161FF" />
            <Stop offset={1} stopColor="#002BFF" />
          </LinearGradient>
        </Defs>
        <Circle {...ring} stroke={dashboard ? '#D3D9E5' : '#202D46'} />
        {percentage > 0 && (
          <AnimatedCircle
            {...ring}
            stroke={`url(#${gradient})`}
            strokeLinecap="round"
            strokeDasharray={[DASH, 2 * DASH]}
            strokeDashoffset={fill.interpolate({
              inputRange: [0, FULL],
              outputRange: [DASH, 0],
              extrapolate: 'clamp',
            })}
          />
        )}
      </Svg>
      <View style={styles.texts}>
        {known != null && (
          <View style={styles.line}>
            <TextComponent variant="DMSansBlack32" style={{ color }}>
              {`${known}%`}
            </TextComponent>
            <TextComponent variant="DMSansExtraBold16" style={{ color }}>
              covered
            </TextComponent>
          </View>
        )}
        {band && <SvgImage source={{ uri: band.picture }} style={[styles.band, { width: band.width }]} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  fromTheFoot: { transform: [{ rotate: '90deg' }] },
  texts: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  band: { height: 22 },
});
