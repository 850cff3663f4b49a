import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';
import { calendar } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { AnswerButton } from './WithMessage';

interface DateBoxProps {
  label?: string;
  value?: string;
  placeholder?: string;
  hasError?: boolean;
  /** The colour of the border after the first tap. */
  touchedColor: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function DateBox({ label, value, placeholder, hasError, touchedColor, style, onPress }: DateBoxProps) {
  const [isTouched, setIsTouched] = useState(false);
  return (
    <AnswerButton
      activeOpacity={1}
      aria-label={[...new Set([label, value || placeholder])].filter(Boolean).join(' ')}
      style={[styles.box, style, isTouched && { borderColor: touchedColor }, hasError && styles.error]}
      onPress={() => {
        setIsTouched(true);
        onPress();
      }}
    >
      <TextComponent numberOfLines={1} style={[styles.text, !value && styles.placeholder]}>
        {value || placeholder}
      </TextComponent>
      <SvgImage source={{ uri: calendar('#010918') }} style={styles.icon} />
    </AnswerButton>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#D3D9E5',
    backgroundColor: COLORS.whiteColor,
  },
  error: { borderColor: COLORS.errorBorderColor, backgroundColor: COLORS.inputErrorBackground },
  text: { flex: 1, color: '#000', fontFamily: FONTS.plusJakartaSansMedium, fontSize: 14 },
  placeholder: { color: 'rgba(145, 162, 194, 1)' },
  icon: { width: 20, height: 20 },
});
