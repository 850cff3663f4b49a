import { LinearGradient } from 'expo-linear-gradient';
import { useLayoutEffect, useRef, useState } from 'react';
import { PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { sliderThumb } from '@/assets/common/pictures';
import { stretch } from '@/platform/frame';
import { haptics } from '@/platform/haptics';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';

interface DragTrackProps {
  label: string;
  value: number;
  min: number;
  max: number;
  /** The value in words. */
  valueText?: string;
  /** As parts of the screen's width and of the track's: where the finger is, and the left end of the thumb. */
  onDrag: (place: number) => void;
  thumb: number;
  /** For keys and screen readers, which don't drag. */
  onStep: (direction: 1 | -1) => void;
}

const SIDE = 28;
const steps: Record<string, 1 | -1 | undefined> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** A track along which a thumb is drawn. A touch that doesn't move changes nothing. */
export function DragTrack({ label, value, min, max, valueText, onDrag, thumb, onStep }: DragTrackProps) {
  // One touch outlives many drawings.
  const latest = useRef(onDrag);
  useLayoutEffect(() => {
    latest.current = onDrag;
  });
  const [{ panHandlers }] = useState(() => {
    let start = 0;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: ({ nativeEvent }) => {
        start = SIDE + nativeEvent.locationX;
      },
      onPanResponderMove: (_, { dx }) => {
        haptics.medium();
        latest.current((start + dx / stretch()) / SIZES.width);
      },
      onPanResponderTerminationRequest: () => false,
    });
  });

  const keys = {
    onKeyDown: (event: { key?: string; preventDefault: () => void }) => {
      const direction = steps[event.key ?? ''];
      if (!direction) return;
      event.preventDefault();
      onStep(direction);
    },
  };

  return (
    <View
      {...panHandlers}
      {...keys}
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={valueText}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={styles.place}
    >
      <LinearGradient
        colors={['#71A0FF', '#4380FC', '#0050F0']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.track}
      />
      <View style={[styles.thumb, { left: `${thumb * 100}%` }]}>
        <SvgImage source={{ uri: sliderThumb }} style={styles.picture} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The browser must neither scroll the page under the finger nor select its texts.
  place: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: SIZES.width - 2 * SIDE,
    height: 52,
    userSelect: 'none',
    touchAction: 'none',
  } as ViewStyle,
  track: { height: 24, borderRadius: 30, pointerEvents: 'none' },
  thumb: { position: 'absolute', top: 0, pointerEvents: 'none' },
  picture: { width: 52, height: 52 },
});
