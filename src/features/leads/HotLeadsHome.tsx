import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getHotLeadsBack2 } from '@/assets/common/pictures';
import { bestValue, claimsAssistance, topInsurers, trustedUsers } from '@/assets/leads/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { TrustBadgeFooter } from '@/ui/TrustBadgeFooter';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { SlotBookCardHl } from './calls/SlotBookCardHl';
import { CategoryTiles } from './entry/CategoryTiles';
import { LeadHeader } from './LeadHeader';

const benefits = [
  [trustedUsers, 'Trusted by 3L+ users'],
  [topInsurers, 'Top insurers'],
  [claimsAssistance, '24*7 claims assistance'],
  [bestValue, 'Best Value'],
] as const;

/** Where insurance is bought. */
export function HotLeadsHome() {
  const navigation = useNavigation();
  useWhiteStatusIcons();
  return (
    <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
      <View style={styles.top}>
        <SvgImage source={{ uri: getHotLeadsBack2() }} coverBack style={styles.rings} />
        <LeadHeader
          isMain
          title="Get Insured"
          onBack={() => navigation.navigate('Dashboard', { screen: 'DashboardHome' })}
        />
        <CategoryTiles
          color="#FFF"
          onEnter={(Category) => callTrackEvent('Buy_Insurance_CategorySelected', { Category })}
        />
      </View>
      <SlotBookCardHl navigation={navigation} />
      <View style={styles.pitch}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          Insurance simplified
        </TextComponent>
        <TextComponent variant="DMSansRegular14" style={styles.text}>
          Vantiro makes insurance easy to understand, simple to choose, and effortless to buy — all from one convenient
          place.
        </TextComponent>
        <View style={styles.benefits}>
          {benefits.map(([icon, benefit]) => (
            <View key={benefit} style={styles.benefit}>
              <SvgImage source={{ uri: icon }} style={styles.icon} />
              <TextComponent variant="DMSansSemiBold14" style={styles.title}>
                {benefit}
              </TextComponent>
            </View>
          ))}
        </View>
      </View>
      <TrustBadgeFooter />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F3F4F9' },
  top: {
    gap: 28,
    paddingHorizontal: 16,
    paddingBottom: 24,
    overflow: 'hidden',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: '#0032C7',
  },
  rings: { position: 'absolute', left: 0, bottom: 0, width: SIZES.width, aspectRatio: 1.125 },
  pitch: { gap: 12, paddingTop: 24, paddingHorizontal: 16 },
  title: { color: ink.text, textAlign: 'center' },
  text: { color: ink.muted, textAlign: 'center' },
  benefits: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 12 },
  benefit: {
    width: (SIZES.width - 44) / 2,
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: '#FFF',
  },
  icon: { width: 40, height: 40 },
});
