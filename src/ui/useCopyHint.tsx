import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { clipboard } from '@/platform/clipboard';
import { ink } from '@/theme/ink';
import { Overlay } from './Overlay';
import { PressArea } from './PressArea';
import { TextComponent } from './TextComponent';

/** Copies a text, and says so for a moment if it arrived. The caller draws `hint`, anywhere. */
export function useCopyHint(look: 'dark' | 'white' = 'dark') {
  const { shownFor, variant, page, box, text: face } = looks[look];
  const [isShown, setIsShown] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  const hide = () => setIsShown(false);

  useEffect(() => {
    if (!isShown) return;
    Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: true }).start();
    const timer = setTimeout(() => setIsShown(false), shownFor);
    return () => clearTimeout(timer);
  }, [isShown, opacity, shownFor]);

  const copy = async (text: string) => {
    if (await clipboard.copy(text)) setIsShown(true);
  };

  const hint = isShown && (
    <Overlay onClose={hide}>
      <PressArea onPress={hide} style={[styles.page, page]}>
        <Animated.View style={[box, { opacity }]}>
          <TextComponent role="status" variant={variant} style={[styles.text, face]}>
            Copied to clipboard!
          </TextComponent>
        </Animated.View>
      </PressArea>
    </Overlay>
  );
  return { copy: (text: string) => void copy(text), hint };
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});

const looks = {
  dark: {
    shownFor: 800,
    variant: 'DMSansMedium14',
    page: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
    box: { paddingVertical: 12, paddingHorizontal: 24, borderRadius: 45, backgroundColor: '#151E30' },
    text: { color: ink.onDark },
  },
  white: {
    shownFor: 600,
    variant: 'DMSansBold16',
    page: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
    box: { width: '80%', padding: 24, borderRadius: 12, backgroundColor: ink.onDark },
    text: { color: ink.text },
  },
} as const;
