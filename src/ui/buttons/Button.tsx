import { type DimensionValue, StyleSheet, Text } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';
import { pencil, upload } from '../icons/kit';
import { SvgImage } from '../SvgImage';
import { Touchable } from '../Touchable';

export type ButtonProps = {
  text: string;
  onPress: () => void;
  width?: DimensionValue;
};

/** The dark pill that starts adding a policy or a member, by hand or from a document. */
export function Button({ text, onPress, width }: ButtonProps) {
  const icon = text === 'Add manually' ? pencil : upload;
  return (
    <Touchable onPress={onPress} style={[styles.pill, { width }]}>
      <SvgImage source={{ uri: icon(COLORS.whiteText) }} style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: COLORS.primaryColor,
  },
  icon: { width: 16, height: 16 },
  text: { fontFamily: FONTS.plusJakartaSansBold, fontSize: 12, lineHeight: 18, color: COLORS.whiteText },
});
