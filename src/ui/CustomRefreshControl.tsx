import { ActivityIndicator, Animated, RefreshControl, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pullSky } from '@/assets/portfolio/pictures';
import { SIZES } from '@/theme/theme';
import { SvgImage } from './SvgImage';

export interface CustomRefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** On the home a picture comes down with the pull. */
  home?: { scrollY: Animated.Value; topDataType: string | undefined };
}

/** How far the picture waits above its place. */
const HIDDEN = 281;

/**
 * Pull to refresh on iOS, with the app's own spinner. Elsewhere the caller takes `RefreshControl` of
 * `@/platform/RefreshControl`.
 */
export function CustomRefreshControl({ home, ...control }: CustomRefreshControlProps) {
  const { top } = useSafeAreaInsets();
  const hasPicture = home?.topDataType === 'normal';
  const translateY = home?.scrollY.interpolate({
    inputRange: [-HIDDEN, 0],
    outputRange: [0, -HIDDEN],
    extrapolate: 'clamp',
  });

  return (
    <RefreshControl {...control} tintColor="transparent" style={styles.control}>
      <View style={[styles.content, home && { paddingTop: top + 10 }]}>
        {hasPicture && translateY && (
          <Animated.View style={[styles.picture, { transform: [{ translateY }] }]}>
            <SvgImage source={{ uri: pullSky }} style={styles.fill} />
          </Animated.View>
        )}
        <View style={[styles.circle, hasPicture && styles.raised]}>
          <ActivityIndicator color="#1136A6" />
        </View>
      </View>
    </RefreshControl>
  );
}

const styles = StyleSheet.create({
  control: { position: 'absolute', left: 0, right: 0, backgroundColor: 'transparent' },
  content: { alignItems: 'center' },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: SIZES.height / 3 },
  fill: { width: '100%', height: '100%' },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#FFF',
  },
  raised: { top: -10 },
});
