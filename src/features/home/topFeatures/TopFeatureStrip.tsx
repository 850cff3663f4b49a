import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { viewLess, viewMore } from '@/assets/home/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { FeatureCard, TILE_WIDTH } from './FeatureCard';
import type { TopFeatureEntry } from './table';
import { useTopFeatureHook } from './useTopFeatureHook';

const GAP = 6;
const EDGE = 12;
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

/** Scrolls the row no further than it takes to show the whole tile at this place. */
function useTileInView(place: number) {
  const row = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);

  const show = (animated: boolean) => {
    const start = place * (TILE_WIDTH + GAP);
    const end = start + TILE_WIDTH + 2 * EDGE;
    const x = Math.min(start, Math.max(offset.current, end - SIZES.width));
    if (x !== offset.current) row.current?.scrollTo({ x, animated });
  };
  const follow = useEffectEvent(() => show(true));
  useEffect(() => follow(), [place]);

  return {
    ref: row,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.x;
    },
    scrollEventThrottle: 100,
    // Called at first, and whenever the grid has become a row again: only then can the row be scrolled.
    onContentSizeChange: () => show(false),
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
  const place = entries.findIndex(({ feature }) => feature === selected);
  const row = useTileInView(isGrid ? 0 : Math.max(0, place));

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
  // The home may be open twice. Only the copy in front follows the link.
  useEffect(() => {
    if (asked && isFocused) serve(asked);
  }, [asked, isFocused]);

  return (
    <View style={{ height: (source === 'top' ? 100 : 120) + (isGrid ? 80 : 0) }}>
      <ScrollView
        {...row}
        horizontal
        // The grid can't be scrolled. But without this, a finger on its tiles wouldn't move the page.
        bounces={!isGrid}
        showsHorizontalScrollIndicator={false}
        role="tablist"
        aria-label="Top features"
        style={styles.list}
        contentContainerStyle={[styles.tiles, isGrid && styles.grid]}
      >
        {entries.map((each, index) => (
          <FeatureCard
            key={each.feature}
            entry={each}
            isSelected={each.feature === selected}
            onSelect={select}
            style={index >= LATE_TILES && entry}
          />
        ))}
      </ScrollView>
      <Touchable
        aria-label={isGrid ? 'View less' : 'View more'}
        aria-expanded={isGrid}
        hitSlop={{ bottom: 8 }}
        onPress={() => setIsGrid(!isGrid)}
        style={styles.toggle}
      >
        <SvgImage source={{ uri: isGrid ? viewLess : viewMore }} style={styles.picture} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  tiles: { columnGap: GAP, rowGap: 8, paddingHorizontal: EDGE },
  grid: { width: SIZES.width, flexWrap: 'wrap' },
  toggle: { position: 'absolute', bottom: 0, width: '100%', height: 30 },
  picture: { width: '100%', height: '100%' },
});
