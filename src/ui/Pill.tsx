import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from './TextComponent';

interface PillProps {
  text: string;
  /** A ground in place of the line around it. */
  colors?: { color: string; backgroundColor: string };
}

/** One word about a thing, such as its kind or state. */
export const Pill = ({ text, colors }: PillProps) => (
  <View style={[styles.pill, colors && { borderWidth: 0, backgroundColor: colors.backgroundColor }]}>
    <TextComponent variant="DMSansSemiBold10" numberOfLines={1} style={{ color: colors?.color ?? ink.muted }}>
      {text}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  pill: { paddingVertical: 4, paddingHorizontal: 8, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
});
