import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { BareInput } from '@/forms/shared/BareInput';
import { BlendingText, useBlend } from '@/forms/shared/useBlend';
import { ink } from '@/theme/ink';
import { COLORS, FONTS } from '@/theme/theme';
import { PressArea } from '@/ui/PressArea';

/** A box that keeps its text to itself. Its label glides up while it is used or filled. */
export function GlidingInput({ label }: { label: string }) {
  const input = useRef<TextInputInstance>(null);
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const glide = useBlend(isFocused || text !== '');

  return (
    <PressArea onPress={() => input.current?.focus()} style={styles.box}>
      <BlendingText numberOfLines={1} style={[styles.label, { top: glide(16, 4), fontSize: glide(14, 12) }]}>
        {label}
      </BlendingText>
      <BareInput
        ref={input}
        aria-label={label}
        value={text}
        onChangeText={setText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.text}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  box: { height: 50, paddingHorizontal: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  label: {
    position: 'absolute',
    left: 12,
    right: 12,
    color: COLORS.secondaryText,
    fontFamily: FONTS.dmSansRegular,
    pointerEvents: 'none',
  },
  text: { height: '100%', paddingTop: 18, color: ink.text, fontFamily: FONTS.dmSansRegular, fontSize: 16 },
});
