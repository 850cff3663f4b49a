import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';
import { viewLess, viewMore } from '@/assets/home/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { useScreenFocus } from '@/ui/screenFocus';
import { Touchable } from '@/ui/Touchable';
import { FeatureCard } from './FeatureCard';
import type { TopFeatureEntry } from './table';
import { useTopFeatureHook } from './useTopFeatureHook';

/** The tiles that one row hides beyond its edge. */
const LATE_TILES = 3;
const rowOnly = ['family_share', 'know_your_policy', 'cards'];

const { changeTopFeature, stateChange } = action.homeAction;

/** Brings the later tiles in: into the grid from above, back into the row from below. */
function useEntry(isGrid: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    progress.setValue(0);
    Animated.timing(progress, { toValue: 1, duration: 150, easing: Easing.linear, useNativeDriver: true }).start();
  }, [isGrid, progress]);
  const from = (offset: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [offset, 0] });
  return {
    opacity: progress,
    transform: [{ translateX: from(isGrid ? 100 : -50) }, { translateY: from(isGrid ? -100 : 50) }],
  };
}

/** The tiles of the top features, in a row to scroll or in a grid. */
export function TopFeatureStrip({ source }: { source: 'top' | 'bottom' }) {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const entries = useTopFeatureHook();
  const selected = useAppSelector(({ homeState }) => homeState.selectedTopFeature) || 'portfolio';
  const asked = useAppSelector(({ homeState }) => homeState.selectedFeature);
  const [isGrid, setIsGrid] = useState(false);
  const entry = useEntry(isGrid);
  const scroll = useRef<ScrollView>(null);

  const select = ({ feature, locked, interestEventName }: TopFeatureEntry) => {
    callTrackEvent(interestEventName, { Locked_status: locked });
    dispatch(changeTopFeature(feature));
  };

  const serve = useEffectEvent((feature: string) => {
    const found = entries.find((each) => each.feature === feature);
    if (found) select(found);
    dispatch(stateChange({ selectedFeature: '' }));
    if (rowOnly.includes(feature)) setIsGrid(false);
  });
  // The home may be open twice; the copy in front answers the link.
  useEffect(() => {
    if (asked && isFocused) serve(asked);
  }, [asked, isFocused]);

  const flip = () => {
    setIsGrid(!isGrid);
    scroll.current?.scrollTo({ x: 0, animated: false });
  };

  return (
    <View style={{ height: (source === 'top' ? 100 : 120) + (isGrid ? 80 : 0) }}>
      <ScrollView
        ref={scroll}
        horizontal
        scrollEnabled={!isGrid}
        showsHorizontalScrollIndicator={false}
        role="tablist"
        aria-label="Top features"
        style={styles.list}
        contentContainerStyle={[styles.tiles, isGrid && styles.grid]}
      >
        {entries.map(({ interestEventName, ...tile }, index) => (
          <Animated.View key={tile.feature} style={index >= LATE_TILES && entry}>
            <FeatureCard
              {...tile}
              isSelected={tile.feature === selected}
              onPress={() => select({ ...tile, interestEventName })}
            />
          </Animated.View>
        ))}
      </ScrollView>
      <Touchable
        aria-label={isGrid ? 'View less' : 'View more'}
        aria-expanded={isGrid}
        onPress={flip}
        style={styles.toggle}
      >
        <SvgImage source={{ uri: isGrid ? viewLess : viewMore }} style={styles.picture} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  tiles: { columnGap: 6, rowGap: 8, paddingHorizontal: 12 },
  grid: { width: SIZES.width, flexWrap: 'wrap' },
  toggle: { position: 'absolute', bottom: 0, width: '100%', height: 30 },
  picture: { width: '100%', height: '100%' },
});
