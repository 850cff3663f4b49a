import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';

interface PillProps {
  text: string;
  /** A ground in place of the line around it. */
  colors?: { color: string; backgroundColor: string };
  /** Before the text, in its colour. */
  icon?: (color: string) => string;
}

/** One word about a thing, such as its kind or state. */
export const Pill = ({ text, colors, icon }: PillProps) => {
  const color = colors?.color ?? ink.muted;
  return (
    <View style={[styles.pill, colors && { borderWidth: 0, backgroundColor: colors.backgroundColor }]}>
      {icon && <SvgImage source={{ uri: icon(color) }} style={styles.icon} />}
      <TextComponent variant="DMSansSemiBold10" numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </TextComponent>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
  },
  icon: { width: 12, height: 12 },
  text: { flexShrink: 1 },
});
