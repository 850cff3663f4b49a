import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { viewMoreSmallRightArrowXml } from '@/assets/home/explore';
import { LockScreenModal } from '@/features/home';
import { callTrackEvent } from '@/platform/analytics';
import { useGetCreditScoreDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useModelPriorityCheck } from '@/ui/useModelPriorityCheck';
import { useDuePremiums } from '../useDuePremiums';
import { useTalkToUs } from '../useTalkToUs';
import { ExploreSheet } from './ExploreSheet';
import { ExploreTileView } from './ExploreTileView';
import { useExploreTiles } from './tiles';
import type { LockableFeature } from './useFeatures';
import { useSheetActions } from './useSheetActions';

const TILE = (SIZES.width - 72) / 4;
/** From 0, the place of each tile among those that its lock arrives with. */
const waves = [0, 1, 0, 1, 0, 0, 1, 2];

/** The app's features: eight as tiles, and all of them in a sheet. */
export function ExploreVantiroSection() {
  const [locked, setLocked] = useState<LockableFeature>();
  const [isSheetAsked, setIsSheetAsked] = useState(false);
  const isSheetFree = useModelPriorityCheck('OTHERS');
  const talkToUs = useTalkToUs(() => callTrackEvent('Talktous_homepage_intent'));
  const { grid, groupsWith } = useExploreTiles(setLocked, useDuePremiums().length);
  const sheetActions = useSheetActions();
  // Nothing of it shows here: the credit score is kept for its own screens.
  useGetCreditScoreDataHook();

  useEffect(() => callTrackEvent('Screen_Visit', { Screen_Name: 'HP' }), []);

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <TextComponent variant="PoppinSemiBold18" role="heading" style={styles.title}>
          Explore Vantiro
        </TextComponent>
        <Touchable hitSlop={12} onPress={() => setIsSheetAsked((isAsked) => !isAsked)} style={styles.more}>
          <TextComponent variant="PoppinBold12" style={styles.moreText}>
            View more
          </TextComponent>
          <SvgImage source={{ uri: viewMoreSmallRightArrowXml }} style={styles.arrow} />
        </Touchable>
      </View>
      <View style={styles.grid}>
        {grid.map((tile, index) => (
          <ExploreTileView
            key={tile.title}
            tile={tile}
            width={TILE}
            iconSize={0.9 * TILE}
            lockDelay={150 + 100 * (waves[index] ?? 0)}
            cardStyle={styles.card}
          />
        ))}
      </View>
      <ExploreSheet
        isVisible={isSheetAsked && isSheetFree}
        onClose={() => setIsSheetAsked(false)}
        groups={groupsWith({ ...sheetActions, talkToUs: talkToUs.open })}
      />
      {locked && <LockScreenModal isModalVisible feature={locked} setModalVisible={() => setLocked(undefined)} />}
      {talkToUs.sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, paddingHorizontal: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: ink.text },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  moreText: { color: ink.brand },
  arrow: { width: 12, height: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  card: { height: Math.max(TILE, 72), backgroundColor: '#FFF', boxShadow: '0px 4px 4px rgba(199, 211, 235, 0.4)' },
});
