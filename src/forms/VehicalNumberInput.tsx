import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { picture } from '@/assets/svg';
import { COLORS_NEW, FONTS } from '@/theme/theme';
import { PressArea } from '@/ui/PressArea';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { ErrorText } from './ErrorText';
import { BareInput } from './shared/BareInput';
import type { InputProps } from './shared/input';
import { useTextField } from './shared/useTextField';
import { WithMessage } from './shared/WithMessage';

type VehicalNumberInputProps = Omit<InputProps, 'validations' | 'label'> & {
  label?: string;
  autoFocus?: boolean;
  /** Off: the keyboard stays after its submit key. */
  blurOnSubmit?: boolean;
  variant?: string;
};

/** A registration number on its plate. */
export function VehicalNumberInput({
  label = 'Registration Number',
  autoFocus,
  blurOnSubmit = true,
  variant = 'gray',
  ...field
}: VehicalNumberInputProps) {
  const { input, inputProps, focus } = useTextField({
    ...field,
    inputType: 'rcNumber',
    validations: { textTransform: 'uppercase' },
  });
  const { hasError, message } = field;
  const look = variant === 'gray' ? gray : white;

  useEffect(() => {
    if (autoFocus) input.current?.focus();
  }, [autoFocus, input]);

  return (
    <WithMessage hasError={hasError} message={message}>
      <PressArea style={[styles.box, look.box, hasError && styles.error]} onPress={focus}>
        <View style={[styles.badge, look.badge]}>
          <SvgImage source={{ uri: emblem }} style={styles.emblem} />
          <TextComponent style={styles.country}>IND</TextComponent>
        </View>
        <BareInput
          {...inputProps}
          ref={input}
          style={styles.text}
          aria-label={label}
          placeholder="Enter your vehicle number"
          placeholderTextColor={COLORS_NEW.black[20]}
          cursorColor={COLORS_NEW.black[20]}
          keyboardType="ascii-capable"
          autoCorrect={false}
          blurOnSubmit={blurOnSubmit}
        />
      </PressArea>
      <ErrorText hasError={hasError} message={message} />
    </WithMessage>
  );
}

const star = (x: number, y: number) =>
  `<path d="m${x} ${y - 2.6} .8 1.7 1.8.2-1.3 1.3.3 1.9-1.6-.9-1.6.9.3-1.9-1.3-1.3 1.8-.2z" fill="#FFF"/>`;
const emblem = picture(
  32,
  32,
  `<path d="M12.5 12.5h7v7h-7z" fill="#FFF"/>${Array.from({ length: 8 }, (_, index) => {
    const angle = (index * Math.PI) / 4;
    return star(Math.round(16 + 11 * Math.sin(angle)), Math.round(16 - 11 * Math.cos(angle)));
  }).join('')}`,
);

const gray = StyleSheet.create({
  box: { borderRadius: 8, borderColor: '#F3F4F9', backgroundColor: '#F3F4F9' },
  badge: { borderRadius: 4, backgroundColor: COLORS_NEW.blue[19] },
});
const white = StyleSheet.create({
  box: { borderRadius: 12, borderColor: '#989898', backgroundColor: COLORS_NEW.white[1] },
  badge: { borderRadius: 8.02, backgroundColor: COLORS_NEW.blue[14] },
});
const styles = StyleSheet.create({
  box: { width: '100%', padding: 4, gap: 14, flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  error: { borderColor: COLORS_NEW.red[1] },
  badge: { width: 44, paddingVertical: 4, alignItems: 'center' },
  emblem: { width: 32, height: 32 },
  country: { color: '#FFF', fontFamily: FONTS.plusJakartaSansBold, fontSize: 10, letterSpacing: 1.5 },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    color: COLORS_NEW.black[19],
    fontFamily: FONTS.plusJakartaSansSemiBold,
    fontSize: 16,
  },
});
