import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputInstance, type ViewStyle } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';
import { cross } from '@/ui/icons/kit';
import { search } from '@/ui/icons/line';
import { PressArea } from '@/ui/PressArea';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { BareInput } from './shared/BareInput';
import type { InputChange } from './shared/input';

interface SearchInputProps {
  name?: string;
  value?: string;
  placeholder?: string;
  disabled?: boolean;
  onChange?: (change: InputChange) => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

interface Look {
  box: StyleProp<ViewStyle>;
  focused: StyleProp<ViewStyle>;
  placeholderColor: string;
  canClear?: boolean;
}

/** In a browser, a click on the button would move the focus out of the field. */
const leavesFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

function SearchField({
  name = '',
  value = '',
  placeholder,
  disabled,
  onChange,
  onFocus,
  onBlur,
  box,
  focused,
  placeholderColor,
  canClear,
}: SearchInputProps & Look) {
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  const change = (text: string) => onChange?.({ name, value: text });

  return (
    <PressArea style={[styles.box, box, isFocused && focused]} onPress={() => input.current?.focus()}>
      <SvgImage source={{ uri: search() }} style={styles.icon} />
      <BareInput
        ref={input}
        style={styles.text}
        role="searchbox"
        aria-label={placeholder}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        editable={!disabled}
        onChangeText={change}
        onFocus={() => {
          setIsFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          onBlur?.();
        }}
      />
      {canClear && !!value && !disabled && (
        <Touchable {...leavesFocus} aria-label="Clear" hitSlop={10} onPress={() => change('')}>
          <SvgImage source={{ uri: cross() }} style={styles.clear} />
        </Touchable>
      )}
    </PressArea>
  );
}

export const SearchInput = (props: SearchInputProps) => (
  <SearchField {...props} box={styles.square} focused={styles.glowing} placeholderColor="#91A2C2" canClear />
);

interface SearchInputAltProps extends Omit<SearchInputProps, 'onBlur'> {
  /** Outside the option sheets: as high as a button, and with a cross that clears it. */
  isLow?: boolean;
}

/** The rounded search field. */
export const SearchInputAlt = ({ isLow, ...props }: SearchInputAltProps) => (
  <SearchField
    {...props}
    box={[styles.pill, isLow && styles.low]}
    focused={styles.outlined}
    placeholderColor={isLow ? '#6A7690' : COLORS.primaryText}
    canClear={isLow}
  />
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    backgroundColor: COLORS.whiteColor,
  },
  square: { height: 48, borderRadius: 12, borderColor: COLORS.greyBorderColor },
  glowing: {
    borderColor: '#4070FF',
    borderWidth: 1.5,
    boxShadow: '2px 2px 8px rgba(64, 112, 255, 0.5)',
  },
  pill: { width: '100%', height: 60, borderRadius: 30, borderColor: COLORS.textGreySeven },
  low: { height: 48 },
  outlined: { borderColor: COLORS.primaryText },
  icon: { width: 20, height: 20 },
  clear: { width: 24, height: 24 },
  text: {
    flex: 1,
    height: '100%',

    color: COLORS.primaryText,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
  },
});
