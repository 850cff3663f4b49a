import { StyleSheet, View } from 'react-native';
import { arrowUpRight, umbrella } from '@/assets/icons';
import { calculateBanner } from '@/assets/portfolio/pictures';
import { ink } from '@/theme/ink';
import { Pill } from '@/ui/Pill';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** Announces an analysis of the user's cover. */
export const Analysis = () => (
  <View style={styles.section}>
    <View style={styles.row}>
      <View style={styles.texts}>
        <TextComponent variant="DMSansExtraBold18" role="heading" style={styles.dark}>
          Comprehensive Analysis
        </TextComponent>
        <TextComponent variant="DMSansSemiBold14" style={styles.dark}>
          Future-proof your life with Vantiro
        </TextComponent>
        <TextComponent variant="DMSansMedium12" style={styles.muted}>
          Guide your life's journey with the right insurance coverage.
        </TextComponent>
        <Pill text="Coming soon..." colors={{ color: ink.muted, backgroundColor: '#E9EDF5' }} />
      </View>
      <SvgImage source={{ uri: calculateBanner }} style={styles.picture} />
    </View>
    <View style={styles.strip}>
      <SvgImage source={{ uri: umbrella(ink.text) }} style={styles.icon} />
      <TextComponent variant="DMSansMedium12" style={[styles.dark, styles.advice]}>
        Increase your life insurance cover by more ₹ 1 cr
      </TextComponent>
      <SvgImage source={{ uri: arrowUpRight(ink.text) }} style={styles.arrow} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12, backgroundColor: ink.onDark },
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 10 },
  texts: { alignItems: 'flex-start', gap: 6, width: '60%' },
  dark: { color: ink.text },
  muted: { color: ink.muted },
  picture: { width: '40%', height: 121 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 40,
    marginHorizontal: 10,
    paddingHorizontal: 13,
    borderRadius: 20,
    backgroundColor: '#D4F064',
  },
  icon: { width: 20, height: 20 },
  advice: { flex: 1 },
  arrow: { width: 11, height: 11 },
});
