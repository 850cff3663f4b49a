import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import questionStarter from '@/assets/onboarding/questionStarter.json';
import type { RootParamList } from '@/navigation/routes';
import { logClick, logVisit } from '@/platform/events';
import { onBoardQuestionApi, saveOnboardDetailsApi, showTryAgain, store, useAppDispatch } from '@/store';
import { COLORS } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';

const SCREEN = 'onboarding_buildmyportfolio_questionstarter';
const BUTTON = 'Build my portfolio';

/** Asks a new user for the answers to a few questions. */
export function Achor({ navigation }: NativeStackScreenProps<RootParamList, 'Achor'>) {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const [loading, run] = useBusy();

  useEffect(() => {
    logVisit(SCREEN);
  }, []);

  /** Whether the questions may open. */
  const prepare = async () => {
    const { mobileNumber } = store.getState().authState;
    const [saved, hasQuestions] = await Promise.all([
      dispatch(saveOnboardDetailsApi({ mobileNumber, dropPage: 'OTPSubmitted_Success', question: null })),
      dispatch(onBoardQuestionApi()).then(
        () => true,
        () => false,
      ),
    ]);
    if (!hasQuestions || !saved.data) return false;
    logClick(BUTTON, SCREEN, 'na');
    return saved.data.status === 1;
  };

  const openQuestions = () =>
    run(prepare, {
      show: (isReady) => !isReady && showTryAgain(),
      lead: (isReady) => isReady && navigation.navigate('BuildPersonalizePortfolio'),
    });

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}
    >
      <View style={styles.body}>
        <SeenAnimation source={questionStarter} style={styles.animation} />
        <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
          Personalise your experience by answering 3 quick questions
        </TextComponent>
        <TextComponent variant="DMSansMedium16" style={styles.line}>
          Please answer to the best of your knowledge
        </TextComponent>
      </View>
      <OnboardButton title={BUTTON} width="90%" loading={loading} onPress={openQuestions} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whiteColor },
  content: { flexGrow: 1, alignItems: 'center' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', width: '100%', marginBottom: 24 },
  animation: { width: '100%' },
  title: { marginTop: 32, paddingHorizontal: 24, textAlign: 'center', color: COLORS.primaryText },
  line: { marginTop: 12, paddingHorizontal: 24, textAlign: 'center', color: '#696F80' },
});
