import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { warning } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/** Takes the place of the button while a biller is slow. */
export const WaitButton = () => (
  <View style={[styles.bar, styles.waiting]}>
    <ActivityIndicator size="small" color={ink.onDark} />
    <TextComponent variant="DMSansSemiBold14" role="status" style={[styles.text, styles.light]}>
      Bill is taking too much...
    </TextComponent>
    <TextComponent variant="DMSansSemiBold14" style={[styles.link, styles.light]}>
      Wait
    </TextComponent>
  </View>
);

export const RetryButton = ({ onPress }: { onPress: () => void }) => (
  <View style={[styles.bar, styles.failed]}>
    <SvgImage source={{ uri: warning(ink.danger) }} style={styles.icon} />
    <TextComponent variant="DMSansMedium12" role="alert" style={styles.text}>
      Something went wrong, please try again later
    </TextComponent>
    <Touchable hitSlop={12} onPress={onPress}>
      <TextComponent variant="DMSansSemiBold14" style={styles.link}>
        Refresh
      </TextComponent>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16, borderRadius: 12 },
  waiting: { backgroundColor: ink.brand },
  failed: { borderWidth: 1, borderColor: ink.line, backgroundColor: ink.onDark },
  icon: { width: 20, height: 20 },
  text: { flex: 1, color: ink.text },
  light: { color: ink.onDark },
  link: { color: ink.brand, textDecorationLine: 'underline' },
});
