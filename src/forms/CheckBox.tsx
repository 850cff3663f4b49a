import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/theme';
import { check } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Choice } from './shared/Choice';
import type { InputChange } from './shared/input';

interface CheckBoxProps {
  name?: string;
  value?: boolean;
  /** A text, or one with styles and links of its own. */
  label?: ReactNode;
  onChange?: (change: InputChange<boolean>) => void;
}

export const CheckBox = ({ name = '', value = false, label, onChange }: CheckBoxProps) => (
  <Choice role="checkbox" isChosen={value} style={styles.row} onPress={() => onChange?.({ name, value: !value })}>
    <View style={styles.square}>{value && <SvgImage source={{ uri: check('#042973') }} style={styles.tick} />}</View>
    <View style={styles.label}>
      {typeof label === 'string' ? (
        <TextComponent variant="DMSansMedium14" style={{ color: COLORS.primaryText }}>
          {label}
        </TextComponent>
      ) : (
        label
      )}
    </View>
  </Choice>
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
  label: { flex: 1 },
});
