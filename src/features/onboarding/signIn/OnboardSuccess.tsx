import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import successAnimation from '@/assets/onboarding/success.json';
import { openHome } from '@/navigation/navigation';
import type { RootParamList } from '@/navigation/routes';
import { logClick, logVisit } from '@/platform/events';
import { saveOnboardDetailsApi, showTryAgain, store, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { AnimatedTextScroll } from '@/ui/loaders/AnimatedTextScroll';
import { VantiroCircularLoader } from '@/ui/loaders/VantiroCircularLoader';
import { OnboardHeader } from '@/ui/onboardHeader/OnboardHeader';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';

const STAY = 3500;
const BUTTON = 'Continue to homepage';

/** The end of the sign-up, after the first source of policies. It leaves for the home by itself. */
export function OnboardSuccess({ route }: NativeStackScreenProps<RootParamList, 'OnboardSuccess'>) {
  const syncType = route.params?.syncType ?? '';
  const screenName = `Onboarding_${syncType}_fetchinprogress`;
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [saving, run] = useBusy();

  const save = () => {
    logClick(BUTTON, screenName);
    const mobileNumber = store.getState().authState.userDetails?.mobileNumber ?? '';
    return dispatch(saveOnboardDetailsApi({ mobileNumber, dropPage: 'HomePage', question: null }));
  };
  const finish = ({ isTapped }: { isTapped: boolean }) =>
    run(save, {
      show: ({ data }) => data?.status !== 1 && isTapped && showTryAgain(),
      leave: ({ data }) => data?.status === 1 && openHome(),
    });

  const leave = useEffectEvent(() => finish({ isTapped: false }));
  const start = useEffectEvent(() => {
    logVisit('Onboarding_Covereportinprogress');
    logVisit(screenName);
  });
  useEffect(() => {
    start();
    const timer = setTimeout(() => leave(), STAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
      <OnboardHeader showArrow={false} />
      <View style={styles.body}>
        {syncType === 'manual entry' ? (
          <>
            <SeenAnimation source={successAnimation} style={styles.animation} />
            <View style={styles.texts}>
              <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.text}>
                Policy added to portfolio!
              </TextComponent>
              <TextComponent variant="DMSansMedium16" style={styles.text}>
                Thank you for adding the policy details. We have successfully added your policy to the portfolio.
              </TextComponent>
            </View>
          </>
        ) : (
          <>
            <VantiroCircularLoader />
            <View style={styles.texts}>
              <TextComponent variant="DMSansMedium16" style={styles.text}>
                Just a moment...
              </TextComponent>
              <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.text}>
                We are fetching all your policies
              </TextComponent>
            </View>
          </>
        )}
        <AnimatedTextScroll />
      </View>
      <OnboardButton title={BUTTON} shimmer loading={saving} onPress={() => finish({ isTapped: true })} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whiteColor },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  animation: { width: '100%' },
  texts: { width: '80%', gap: 8 },
  text: { textAlign: 'center', color: ink.text },
});
