import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { check } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { Choice } from './shared/Choice';
import type { InputChange } from './shared/input';

interface CheckBoxProps {
  name?: string;
  value?: boolean;
  label?: string;
  /** The end of the label, if it opens a page. It is a control of its own. */
  link?: { text: string; onPress: () => void };
  onChange?: (change: InputChange<boolean>) => void;
}

export const CheckBox = ({ name = '', value = false, label, link, onChange }: CheckBoxProps) => (
  <View>
    <Choice
      role="checkbox"
      isChosen={value}
      aria-label={link && `${label} ${link.text}`}
      hitSlop={{ top: 12, bottom: link ? 0 : 12 }}
      style={styles.row}
      onPress={() => onChange?.({ name, value: !value })}
    >
      <View style={styles.square}>{value && <SvgImage source={{ uri: check('#042973') }} style={styles.tick} />}</View>
      <TextComponent variant="DMSansMedium14" style={styles.label}>
        {label}
      </TextComponent>
    </Choice>
    {link && (
      <Touchable role="link" hitSlop={{ bottom: 12 }} onPress={link.onPress} style={styles.link}>
        <TextComponent variant="DMSansMedium14" style={styles.linkText}>
          {link.text}
        </TextComponent>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  square: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderColor: '#042973',
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tick: { width: 14, height: 14 },
  label: { flex: 1, color: COLORS.primaryText },
  /** Beneath the label. */
  link: { alignSelf: 'flex-start', minHeight: 32, marginLeft: 32 },
  linkText: { color: ink.brand, textDecorationLine: 'underline' },
});
