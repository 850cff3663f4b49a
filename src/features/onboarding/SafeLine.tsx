import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { shieldCheck } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** For pages with personal questions. */
export const SafeLine = () => (
  <View style={styles.line}>
    <SvgImage source={{ uri: shieldCheck(ink.good) }} style={styles.icon} />
    <TextComponent variant="DMSansSemiBold12" style={styles.text}>
      Your data is 100% safe & secure
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  icon: { width: 16, height: 16 },
  text: { color: '#374257' },
});
