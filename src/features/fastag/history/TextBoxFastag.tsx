import { type DimensionValue, StyleSheet, View } from 'react-native';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

interface TextBoxFastagProps {
  title: string;
  value: string;
  /** Draws a box around it, which holds a short value. */
  borderWidth?: number;
  width?: DimensionValue;
}

const LONGEST = 15;

/** One fact of a receipt. */
export const TextBoxFastag = ({ title, value, borderWidth, width = '45%' }: TextBoxFastagProps) => (
  <View style={borderWidth ? [styles.boxed, { borderWidth }] : { width }}>
    <TextComponent variant="DMSansSemiBold12" style={styles.title}>
      {title}
    </TextComponent>
    <TextComponent variant="DMSansSemiBold14" numberOfLines={borderWidth ? 1 : undefined} style={styles.value}>
      {borderWidth ? cutText(value, LONGEST) : value}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  boxed: { width: '48%', padding: 8, borderColor: '#C4CBD9', borderRadius: 8 },
  title: { textTransform: 'capitalize', color: ink.muted },
  value: { textTransform: 'capitalize', color: ink.text },
});
