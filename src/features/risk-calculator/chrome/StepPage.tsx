import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Explanation } from '@/common/riskQuestions';
import { leaveScreen } from '@/navigation/navigation';
import { haptics } from '@/platform/haptics';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { Entering } from '@/ui/Entering';
import { FormScroll } from '@/ui/FormScroll';
import { PageHeader } from '@/ui/PageHeader';
import { TextComponent } from '@/ui/TextComponent';
import { ErrorMessage } from './ErrorMessage';
import { Ground } from './Ground';
import { NextButton } from './NextButton';
import { type Section, Sections } from './Sections';

interface StepPageProps {
  section: Section;
  title: string;
  /** In place of the step before. */
  onBack?: () => void;
  error?: string;
  onCloseError?: () => void;
  explanation?: Explanation;
  /** The explanation scrolls with the question, and so makes room for the keyboard. */
  isTyped?: boolean;
  onNext: () => void;
  children: ReactNode;
}

const goBack = () => {
  leaveScreen();
  haptics.light();
};

/** One question of the calculator. */
export function StepPage({
  section,
  title,
  onBack = goBack,
  error,
  onCloseError,
  explanation,
  isTyped,
  onNext,
  children,
}: StepPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Ground>
      <AboveKeyboard style={styles.page}>
        <View style={[styles.top, { paddingTop: top + 72 }]}>
          <Sections current={section} />
          <Entering from={{ translateX: -100, translateY: -50 }}>
            <PageHeader
              title={title}
              color={ink.onDark}
              isCentred
              numberOfLines={2}
              onBack={onBack}
              style={styles.header}
            />
          </Entering>
        </View>
        <FormScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {children}
          {isTyped && explanation && (
            <View style={[styles.sheet, styles.last]}>
              <Explained {...explanation} />
            </View>
          )}
        </FormScroll>
        <View
          style={[styles.foot, explanation && (isTyped ? styles.dark : styles.sheet), { paddingBottom: bottom + 24 }]}
        >
          {!isTyped && explanation && <Explained {...explanation} />}
          <NextButton onPress={onNext} />
        </View>
      </AboveKeyboard>
      {!!error && <ErrorMessage message={error} onClose={onCloseError} />}
    </Ground>
  );
}

const Explained = ({ heading, points }: Explanation) => (
  <View style={styles.explanation}>
    <TextComponent variant="DMSansBold16" role="heading" style={{ color: ink.onDark }}>
      {heading}
    </TextComponent>
    {points.map((point) => (
      <View key={point} style={styles.point}>
        {points.length > 1 && <View style={styles.dot} />}
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          {point}
        </TextComponent>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { gap: 20 },
  header: { paddingTop: 0 },
  content: { flexGrow: 1, paddingHorizontal: 24, paddingVertical: 8 },
  foot: { gap: 24, paddingHorizontal: 24, paddingTop: 16 },
  dark: { backgroundColor: '#191E34' },
  sheet: { paddingTop: 24, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#191E34' },
  /** Down to the foot, and as wide. */
  last: { marginTop: 'auto', marginHorizontal: -24, marginBottom: -8, paddingHorizontal: 24, paddingBottom: 8 },
  explanation: { gap: 8 },
  point: { flexDirection: 'row', gap: 10 },
  dot: { width: 4, height: 4, marginTop: 8, borderRadius: 2, backgroundColor: ink.onDark },
  text: { flex: 1, color: '#D3D9E5' },
});
