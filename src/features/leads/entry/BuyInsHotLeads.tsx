import { StyleSheet, View } from 'react-native';
import { getInsuredLettering, headingShield } from '@/assets/leads/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { getLeadBannerApi } from '@/store';
import { SvgImage } from '@/ui/SvgImage';
import { useFetched } from '@/ui/useFetched';
import { CategoryTiles } from './CategoryTiles';

/** The section of the home in which insurance is bought. */
export function BuyInsHotLeads() {
  // The tiles ask which categories are taken.
  useFetched('getLeadBanner', { load: getLeadBannerApi, anew: 'opening' });
  return (
    <View style={styles.section}>
      <View role="heading" aria-label="Get insured" style={styles.heading}>
        <SvgImage source={{ uri: headingShield }} style={styles.shield} />
        <SvgImage source={{ uri: getInsuredLettering }} style={styles.lettering} />
      </View>
      <CategoryTiles
        onEnter={(Category) => {
          callTrackEvent('Buy_Insurance_Initiated', { Click_src: 'HP_Card' });
          callTrackEvent('Buy_Insurance_CategorySelected', { Category });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 20, paddingVertical: 35, paddingHorizontal: 16, backgroundColor: '#EBEEFA' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shield: { width: 32, height: 32 },
  lettering: { width: 62, height: 33 },
});
