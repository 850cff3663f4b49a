import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { check } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

type OptionRowProps = {
  label: string;
  /** The address of its picture. */
  icon?: string;
  isSelected: boolean;
  /** Only one of the options can be chosen. */
  isSingle: boolean;
  onPress: () => void;
};

export const OptionRow = ({ label, icon, isSelected, isSingle, onPress }: OptionRowProps) => (
  <Touchable
    role={isSingle ? 'radio' : 'checkbox'}
    aria-label={label}
    aria-checked={isSelected}
    activeOpacity={0.7}
    onPress={onPress}
    style={[styles.row, isSelected && styles.selectedRow]}
  >
    {icon && <SvgImage source={{ uri: icon }} style={styles.icon} />}
    <TextComponent variant="DMSansMedium14" style={[styles.label, isSelected && styles.selectedLabel]}>
      {label}
    </TextComponent>
    <View style={[styles.box, isSelected && styles.selectedBox]}>
      {isSelected && <SvgImage source={{ uri: check('#FFF') }} style={styles.check} />}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: '#DFE4EE',
    borderRadius: 12,
    backgroundColor: COLORS.whiteColor,
  },
  selectedRow: { borderColor: ink.brand, backgroundColor: '#F5F8FF' },
  icon: { width: 24, height: 24 },
  label: { flex: 1, color: '#5B6478' },
  selectedLabel: { color: COLORS.primaryText },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderColor: '#B3BFD8',
    borderRadius: 6,
  },
  selectedBox: { borderColor: ink.brand, backgroundColor: ink.brand },
  check: { width: 14, height: 14 },
});
