import { StyleSheet } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';

export const PLACEHOLDER = '#91A2C2';
export const FOCUS = '#4070FF';

/** The box inside a caption card, and the text in it. */
export const cardBox = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: COLORS.secondGreyBorder,
    backgroundColor: COLORS.whiteColor,
  },
  error: { borderColor: COLORS.errorBorderColor, backgroundColor: COLORS.inputErrorBackground },
  disabled: { height: 44, borderWidth: 0, borderRadius: 0, backgroundColor: COLORS.inputDisabledBack },
  text: {
    flex: 1,
    color: COLORS.primaryText,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
  },
  input: { height: '100%' },
  placeholder: { color: PLACEHOLDER },
});
