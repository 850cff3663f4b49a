import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Animated, type DimensionValue, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSeenLoop } from './useSeen';

export type SkeletonProps = {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  color?: string;
  shine?: string;
  style?: StyleProp<ViewStyle>;
};

/** A block in the place of something that is on its way, with a light passing over it. */
export function Skeleton({
  width = '100%',
  height = '100%',
  radius = 10,
  color = '#E9EDF5',
  shine = '#F8FAFD',
  style,
}: SkeletonProps) {
  const [length, setLength] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  useSeenLoop(() =>
    Animated.timing(offset, {
      toValue: 1,
      duration: 1400,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
      // Lists wait for interactions to end before they draw more rows.
      isInteraction: false,
    }),
  );
  const translateX = offset.interpolate({ inputRange: [0, 1], outputRange: [-length, length] });

  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
      style={[styles.block, { width, height, borderRadius: radius, backgroundColor: color }, style]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient
          colors={[color, shine, color]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden', pointerEvents: 'none' },
});
