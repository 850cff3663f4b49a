import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { useStoryDataHook } from '@/store/hooks';
import { SIZES } from '@/theme/theme';
import { Skeleton } from '@/ui/Skeleton';
import { StoryBars } from '@/ui/stories/StoryBars';
import { useStoryPlayer } from '@/ui/stories/useStoryPlayer';
import { Touchable } from '@/ui/Touchable';

/** Pictures that follow one another, by time and by taps. */
export function MktStorySection() {
  const [{ data, lastLoaded }] = useStoryDataHook();
  const stories = data ?? [];
  const player = useStoryPlayer(stories.length);
  const uri = stories[player.current]?.imageUrl;

  const logStories = useEffectEvent(() => {
    if (stories.length) callTrackEvent('Story_card_HP', { Card_number: stories.length });
  });
  useEffect(logStories, [lastLoaded]);

  if (!stories.length) return <Skeleton height={300} style={styles.loading} />;
  return (
    <View style={styles.player}>
      <View style={styles.picture}>
        {!!uri && <Image source={{ uri }} resizeMode="contain" style={StyleSheet.absoluteFill} />}
        <Touchable
          aria-label="Previous story"
          onPress={() => player.move(player.current - 1)}
          style={[styles.zone, styles.left]}
        />
        <Touchable aria-label="Next story" onPress={() => player.move()} style={[styles.zone, styles.right]} />
      </View>
      {!!uri && (
        <View style={styles.bars}>
          <StoryBars player={player} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { width: SIZES.width - 24, marginHorizontal: 12 },
  player: { backgroundColor: '#FFF' },
  picture: { width: SIZES.width, aspectRatio: 0.8 },
  // They meet in the middle, where the later one lies on top.
  zone: { position: 'absolute', top: 0, bottom: 0, width: '55%' },
  left: { left: 0 },
  right: { right: 0 },
  bars: { width: '80%', alignSelf: 'center', paddingVertical: 4 },
});
