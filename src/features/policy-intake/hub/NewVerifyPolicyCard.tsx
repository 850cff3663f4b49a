import { StyleSheet, View } from 'react-native';
import { cornerDecoration } from '@/assets/common/pictures';
import { family, policyClock } from '@/assets/icons';
import { navigate } from '@/navigation/navigation';
import { usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const policies = (count: number) => (count === 1 ? 'policy' : 'policies');
const sum = (counts: (number | undefined)[]) => counts.reduce<number>((total, count) => total + (count ?? 0), 0);

/** Up to two tiles for found policies: the user's own, and those of the family. */
export function NewVerifyPolicyCard() {
  const [{ data }] = usePolicyReviewPendingDataHook();
  const subCategories = data?.policyPending?.categoryWiseData?.flatMap((each) => each.subCategoryWiseData ?? []) ?? [];
  const pending = sum(subCategories.map(({ policyCount }) => policyCount));
  // Only null means that no policy of this person waits.
  const people = data?.familyReviewData?.filter(({ policyPending }) => policyPending !== null) ?? [];
  const found = sum(people.map(({ policyCount }) => policyCount));
  if (!pending && !people.length) return null;

  return (
    <View style={styles.row}>
      {pending > 0 && (
        <Tile
          text={`${pending} Pending ${policies(pending)}`}
          color="#5FE3AE"
          icon={policyClock('#5FE3AE')}
          action="Confirm now"
          onPress={() => navigate('DashboardNavigator', { screen: 'PolicyFetched' })}
        />
      )}
      {people.length > 0 && (
        <Tile
          text={`${found} Family ${policies(found)}`}
          color="#FF9C88"
          icon={family('#FF9C88')}
          action="Needs review"
          onPress={() =>
            navigate('DashboardNavigator', { screen: 'PolicyFetched', params: { navigationKey: 'needsReview' } })
          }
        />
      )}
    </View>
  );
}

interface TileProps {
  text: string;
  color: string;
  icon: string;
  action: string;
  onPress: () => void;
}

const Tile = ({ text, color, icon, action, onPress }: TileProps) => (
  <Touchable onPress={onPress} style={styles.tile}>
    <SvgImage source={{ uri: cornerDecoration() }} style={styles.corner} />
    <View style={styles.line}>
      <SvgImage source={{ uri: icon }} style={styles.icon} />
      <TextComponent variant="DMSansSemiBold14" style={[styles.text, { color }]}>
        {text}
      </TextComponent>
    </View>
    <View style={styles.pill}>
      <TextComponent variant="DMSansSemiBold12" style={styles.action}>
        {action}
      </TextComponent>
      <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.arrow} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  tile: { flex: 1, gap: 12, padding: 12, borderRadius: 12, backgroundColor: '#0D1B45', overflow: 'hidden' },
  corner: { position: 'absolute', top: 0, right: 0, width: 64, height: 64 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  text: { flex: 1 },
  pill: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: ink.onDark,
    borderRadius: 16,
  },
  action: { color: ink.onDark },
  arrow: { width: 14, height: 14 },
});
