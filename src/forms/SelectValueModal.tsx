import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { OptionSheet, type OptionSheetProps, ROW_HEIGHT } from './shared/OptionSheet';

/** The options as plain lines, the chosen one in bold. */
export const SelectValueModal = (props: Omit<OptionSheetProps, 'hasError' | 'message'>) => (
  <OptionSheet
    {...props}
    renderRow={({ label }, isSelected, isLast) => (
      <View style={[styles.row, !isLast && styles.line]}>
        <TextComponent numberOfLines={2} style={[styles.text, isSelected && styles.selected]}>
          {label}
        </TextComponent>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
  line: { borderBottomWidth: 1, borderColor: COLORS.secondGreyBorder },
  text: { color: COLORS.primaryText, fontFamily: FONTS.plusJakartaSansRegular, fontSize: 14, lineHeight: 18 },
  selected: { fontFamily: FONTS.plusJakartaSansBold },
});
