import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, type TextInputInstance } from 'react-native';
import { BareInput } from '@/forms/shared/BareInput';
import { ink } from '@/theme/ink';
import { COLORS, FONTS } from '@/theme/theme';

/** A box that keeps its text to itself. Its label glides up while it is used or filled. */
export function GlidingInput({ label }: { label: string }) {
  const input = useRef<TextInputInstance>(null);
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const isRaised = isFocused || text !== '';

  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const glide = Animated.timing(progress, {
      toValue: Number(isRaised),
      duration: 500,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      // It changes the size of the letters.
      useNativeDriver: false,
    });
    glide.start();
    return () => glide.stop();
  }, [progress, isRaised]);
  const between = (low: number, raised: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [low, raised] });

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => input.current?.focus()} style={styles.box}>
      <Animated.Text numberOfLines={1} style={[styles.label, { top: between(16, 4), fontSize: between(14, 12) }]}>
        {label}
      </Animated.Text>
      <BareInput
        ref={input}
        aria-label={label}
        value={text}
        onChangeText={setText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.text}
      />
    </Pressable>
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
