import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SyncOngoing } from '@/api/types/home';
import { roundArrow } from '@/assets/home/pictures';
import { now } from '@/common/clock';
import { ink } from '@/theme/ink';
import { COLORS_NEW } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { progressAt, type SyncStage } from './syncProgress';

/** The estimate, brought in line with the clock whenever the home is shown. */
function useProgress({ minProgress, maxProgress, lastStageUpdatedAt }: SyncStage) {
  const isFocused = useScreenFocus();
  const [progress, setProgress] = useState(0);

  useEffect(() => {
    if (isFocused) setProgress(progressAt({ minProgress, maxProgress, lastStageUpdatedAt }, now()));
  }, [isFocused, minProgress, maxProgress, lastStageUpdatedAt]);

  useEffect(() => {
    const next = Math.min(progress + 2, maxProgress ?? 100);
    const timer = setTimeout(() => setProgress(next), 30_000);
    return () => clearTimeout(timer);
  }, [progress, maxProgress]);

  return progress;
}

/** The tile of a running import; as wide as its row it lies flat. */
export function SyncButton({ data, width }: { data: SyncOngoing; width: '100%' | number }) {
  const navigation = useNavigation();
  const progress = useProgress(data);
  const isFlat = width === '100%';
  const done = (
    <TextComponent variant="DMSansBold12_1" style={styles.done}>
      {`${progress}% Done`}
    </TextComponent>
  );

  return (
    <Touchable
      activeOpacity={0.7}
      onPress={() => navigation.navigate('AddPolicy', { screen: 'PolicyFetchStatus' })}
      style={[styles.tile, { width, height: isFlat ? 56 : 99 }]}
    >
      <View style={[styles.source, isFlat && styles.flatSource]}>
        <SvgImage source={{ uri: data.iconSrc }} style={styles.icon} />
        <TextComponent variant="DMSansMedium12" numberOfLines={2} style={[styles.text, isFlat && styles.flatText]}>
          {data.syncText}
        </TextComponent>
        {!isFlat && done}
      </View>
      <View style={styles.end}>
        {isFlat && done}
        <SvgImage source={{ uri: roundArrow }} style={styles.arrow} />
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${progress}%` }]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    gap: 8,
    overflow: 'hidden',
    paddingLeft: 12,
    paddingRight: 9,
    paddingVertical: 12,
    borderRadius: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.20)',
  },
  source: { flex: 1, gap: 4 },
  flatSource: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  icon: { width: 15, height: 15 },
  text: { color: COLORS_NEW.white[1] },
  flatText: { flex: 1 },
  done: { color: COLORS_NEW.green[4] },
  end: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  arrow: { width: 24, height: 24 },
  track: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 8, backgroundColor: COLORS_NEW.white[1] },
  fill: { height: 8, backgroundColor: ink.good },
});
