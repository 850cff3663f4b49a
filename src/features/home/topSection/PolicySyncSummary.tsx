import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { OnboardingConnectorData } from '@/api/types/home';
import { roundArrow, smallChevron } from '@/assets/home/pictures';
import { keysOf } from '@/common/keysOf';
import { COLORS_NEW } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { logBannerClick } from './events';
import { SyncButton } from './SyncButton';
import { HALF_WIDTH } from './tileWidth';

const MOST_TILES = 4;

/** The running imports, and what they have found so far. */
export function PolicySyncSummary({ sync }: { sync: NonNullable<OnboardingConnectorData['syncSection']> }) {
  const navigation = useNavigation();
  const running = sync.syncOngoing ?? [];
  const policyCount = sync.summary?.policyCount ?? 0;
  const memberCount = sync.summary?.familyMemberCount ?? 0;
  const more = running.length - MOST_TILES;
  const keys = keysOf(running.map(({ documentSourceName }) => documentSourceName ?? ''));

  const navigateToFetchScreen = () => navigation.navigate('AddPolicy', { screen: 'PolicyFetchStatus' });
  const onSummaryPress = () => {
    navigateToFetchScreen();
    const policies = policyCount > 0 ? `${policyCount} policy(s) & ` : '';
    logBannerClick('Any other pending ways', `${policies}${memberCount} members(s) found`);
  };

  return (
    <View style={styles.summary}>
      {running.length > 0 && (
        <View style={styles.tiles}>
          {running.slice(0, MOST_TILES).map((entry, index) => {
            const isAlone = running.length % 2 === 1 && index === running.length - 1;
            return <SyncButton key={keys[index]} data={entry} width={isAlone ? '100%' : HALF_WIDTH} />;
          })}
          {more > 0 && (
            <View style={styles.more}>
              <TextComponent variant="DMSansMedium12_4" style={styles.white}>
                {`${more} more sync${more > 1 ? 's' : ''} in progress.`}
              </TextComponent>
              <Touchable hitSlop={8} onPress={navigateToFetchScreen} style={styles.details}>
                <TextComponent variant="DMSansMedium12_4" style={styles.white}>
                  {' View Details'}
                </TextComponent>
                <SvgImage source={{ uri: smallChevron }} style={styles.chevron} />
              </Touchable>
            </View>
          )}
        </View>
      )}
      {(policyCount > 0 || memberCount > 0) && (
        <Touchable activeOpacity={0.7} onPress={onSummaryPress} style={styles.found}>
          <View style={styles.counts}>
            <SummaryText count={policyCount} text={`${policyCount > 1 ? 'Policies' : 'Policy'} found`} />
            <SummaryText count={memberCount} text={`Family ${memberCount > 1 ? 'members' : 'member'} found`} />
          </View>
          <SvgImage source={{ uri: roundArrow }} style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
}

function SummaryText({ count, text }: { count: number; text: string }) {
  if (!count) return null;
  return (
    <View style={styles.count}>
      <TextComponent variant="DMSansBold20_1" style={styles.white}>
        {count}
      </TextComponent>
      <TextComponent variant="DMSansMedium12_3" style={styles.white}>
        {text}
      </TextComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 20 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', width: '100%' },
  details: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  white: { color: COLORS_NEW.white[1] },
  chevron: { width: 6, height: 10 },
  found: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingBottom: 10,
    paddingHorizontal: 13,
    borderRadius: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.20)',
  },
  counts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 18, rowGap: 8 },
  count: { flexDirection: 'row', alignItems: 'baseline', gap: 3 },
  arrow: { width: 24, height: 24 },
});
