import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { CardStrip } from '@/ui/CardStrip';
import { FamilyMemberCard } from '@/ui/memberCards/FamilyMemberCard';
import { memberTile } from '@/ui/memberCards/memberTile';
import { SectionHeader } from './SectionHeader';

/** The members of the family, with the insurance that each of them holds. */
export function FamilyPortfolioSection() {
  const navigation = useNavigation();
  const family = useAppSelector(({ homeState }) => homeState.dashboardData?.familyPortfolio);
  if (!family || family.showNoFM || !family.policyData?.length) return null;

  const { width, layout, height } = memberTile(family.count);
  const open = () => {
    callTrackEvent('FM_intent_HP', { FM_FB: true });
    navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  };

  return (
    <View style={styles.section}>
      <SectionHeader title="Kinvara" link="Check details" onPress={open} />
      <CardStrip
        items={family.policyData}
        idOf={({ familyMemberId }) => familyMemberId}
        cardWidth={width}
        gap={6}
        contentStyle={styles.row}
      >
        {(member) => <FamilyMemberCard item={member} layout={layout} height={height} />}
      </CardStrip>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  // Room for the shadows below.
  row: { paddingBottom: 8 },
});
