import { useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputInstance } from 'react-native';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { cross } from '../icons/kit';
import { search } from '../icons/line';
import { PressArea } from '../PressArea';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';

export interface SosSearchProps {
  inputState: [text: string, setText: (text: string) => void];
  /**
   * With this pair the search begins as a closed pill, and has a button to clear the text. Without it the field is
   * open.
   */
  searchBoxActiveState?: [isOpen: boolean, setIsOpen: (isOpen: boolean) => void];
  placeHolder?: string;
}

/** Edits the search text. The host filters its list. */
export function SosSearch({
  inputState: [text, setText],
  searchBoxActiveState,
  placeHolder = 'Search contact',
}: SosSearchProps) {
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [isOpen, setIsOpen] = searchBoxActiveState ?? [true];

  if (!isOpen) {
    return (
      <Touchable aria-label="Search contact" onPress={() => setIsOpen?.(true)} style={styles.box}>
        <SvgImage source={{ uri: search(ink.muted) }} style={styles.icon} />
        <TextComponent variant="DMSansMedium14" style={styles.hint}>
          Search contact
        </TextComponent>
      </Touchable>
    );
  }
  return (
    <PressArea onPress={() => input.current?.focus()} style={[styles.box, isFocused && styles.focused]}>
      <SvgImage source={{ uri: search(ink.muted) }} style={styles.icon} />
      <TextInput
        ref={input}
        role="searchbox"
        aria-label={placeHolder}
        autoFocus={Boolean(searchBoxActiveState)}
        value={text}
        placeholder={placeHolder}
        placeholderTextColor={ink.muted}
        onChangeText={setText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.text}
      />
      {searchBoxActiveState && text !== '' && (
        <Touchable aria-label="Clear" hitSlop={12} onPress={() => setText('')}>
          <SvgImage source={{ uri: cross(ink.muted) }} style={styles.icon} />
        </Touchable>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#F4F7FF',
    borderRadius: 24,
    backgroundColor: '#F4F7FF',
  },
  focused: { borderColor: ink.line, backgroundColor: ink.onDark },
  icon: { width: 20, height: 20 },
  hint: { color: ink.muted },
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    // The box shows the focus in its place.
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
    color: ink.text,
  },
});
