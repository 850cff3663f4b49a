import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { FormScroll } from '@/ui/FormScroll';
import { arrowRight } from '@/ui/icons/kit';
import { TextComponent } from '@/ui/TextComponent';
import { ChangeMember } from './ChangeMember';

const Arrow = drawing(arrowRight(ink.onDark));

interface StepPageProps {
  title: string;
  /** The question is answered. */
  isReady: boolean;
  onNext: () => void;
  children: ReactNode;
}

/** One question of the wizard. */
export function StepPage({ title, isReady, onNext, children }: StepPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <AboveKeyboard style={styles.page}>
      <ChangeMember />
      <FormScroll contentContainerStyle={styles.content}>
        <TextComponent variant="DMSansSemiBold18" role="heading" style={styles.title}>
          {title}
        </TextComponent>
        {children}
      </FormScroll>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <ThemeButton title="Next" SvgIconAfter={Arrow} disabled={!isReady} onPress={onNext} />
      </View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  content: { gap: 16, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 24 },
  title: { color: ink.text },
  footer: { paddingTop: 12, paddingHorizontal: 16 },
});
