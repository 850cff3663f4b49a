import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { check } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { OptionSheet, type OptionSheetProps, ROW_HEIGHT } from './shared/OptionSheet';

/** The options as cards, each with a mark that shows whether it is chosen. */
export const SelectValueModalNew = (props: OptionSheetProps) => (
  <OptionSheet
    {...props}
    closeColor="#F7F8F8"
    renderRow={({ label }, isSelected) => (
      <View style={[styles.row, isSelected && styles.selected]}>
        <TextComponent variant="DMSansMedium14" numberOfLines={1} style={styles.text}>
          {label}
        </TextComponent>
        <View style={[styles.mark, isSelected && styles.chosenMark]}>
          {isSelected && <SvgImage source={{ uri: check('#FFF') }} style={styles.check} />}
        </View>
      </View>
    )}
  />
);

const GAP = 10;
const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT - GAP,
    marginBottom: GAP,
    paddingHorizontal: 12,
    gap: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ink.line,
  },
  selected: { borderColor: ink.brand },
  text: { flexShrink: 1, color: COLORS.primaryText },
  mark: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: ink.line,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenMark: { borderColor: ink.brand, backgroundColor: ink.brand },
  check: { width: 14, height: 14 },
});
