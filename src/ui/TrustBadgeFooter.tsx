import { StyleSheet, View } from 'react-native';
import { trustShield } from '@/assets/review/pictures';
import { settings } from '@/common/settings';
import { ink } from '@/theme/ink';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';

const seals = ['IRDAI regulated', 'ISO 27001 Compliant', 'Google Certified'];

/** Why the user's data is safe here, at the foot of a page. It fills the width, and the caller gives the background. */
export const TrustBadgeFooter = () => (
  <View style={styles.footer}>
    <View style={styles.line}>
      <SvgImage source={{ uri: trustShield }} style={styles.shield} />
      <TextComponent variant="DMSansSemiBold14" style={styles.title}>
        Your data is 100% safe & secure
      </TextComponent>
    </View>
    <View style={styles.seals}>
      {seals.map((seal, index) => (
        <View key={seal} style={styles.seal}>
          <TextComponent variant="DMSansRegular12" style={styles.text}>
            {seal}
          </TextComponent>
          {index < seals.length - 1 && <View style={styles.square} />}
        </View>
      ))}
    </View>
    <TextComponent variant="DMSansRegular12" style={[styles.text, styles.registration]}>
      {settings.registrationLine}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  footer: { width: '100%', alignItems: 'center', gap: 12, paddingVertical: 24, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  seal: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shield: { width: 20, height: 20 },
  title: { color: ink.text },
  seals: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 6,
    rowGap: 4,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  square: { width: 4, height: 4, backgroundColor: '#9096A6' },
  text: { color: ink.muted },
  registration: { textAlign: 'center' },
});
