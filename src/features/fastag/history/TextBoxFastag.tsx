import { StyleSheet, View } from 'react-native';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

interface TextBoxFastagProps {
  title: string;
  value: string;
  /** Draws a box of half the width, which cuts a long value. */
  isBoxed?: boolean;
}

const LONGEST = 15;

/** One fact of a receipt. */
export const TextBoxFastag = ({ title, value, isBoxed }: TextBoxFastagProps) => (
  <View style={isBoxed && styles.box}>
    <TextComponent variant="DMSansSemiBold12" style={styles.title}>
      {title}
    </TextComponent>
    <TextComponent variant="DMSansSemiBold14" numberOfLines={isBoxed ? 1 : undefined} style={styles.value}>
      {isBoxed ? cutText(value, LONGEST) : value}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  box: { width: '48%', padding: 8, borderWidth: 1, borderColor: '#C4CBD9', borderRadius: 8 },
  title: { textTransform: 'capitalize', color: ink.muted },
  value: { textTransform: 'capitalize', color: ink.text },
});
