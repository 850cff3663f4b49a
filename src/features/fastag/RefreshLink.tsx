import { StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { refresh } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/** Asks the bank or the office again. */
export const RefreshLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable aria-label={title} hitSlop={12} onPress={onPress} style={styles.link}>
    <SvgImage source={{ uri: refresh(ink.brand) }} style={styles.icon} />
    <TextComponent variant="DMSansSemiBold12" style={styles.text}>
      {title}
    </TextComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  text: { color: ink.brand },
});
