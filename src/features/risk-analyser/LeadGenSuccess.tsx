import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import successAnimation from '@/assets/onboarding/success.json';
import { openHome } from '@/navigation/navigation';
import { logClick, logVisit } from '@/platform/events';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { endSignUp } from './signUpPage';

const SCREEN = 'Onboarding_Nivorequestconfirmed';
const BUTTON = 'Continue to homepage';

/** The end of the sign-up, after the user has asked for a call. */
export function LeadGenSuccess() {
  const { bottom } = useSafeAreaInsets();
  const [isSaving, run] = useBusy();
  useEffect(() => logVisit(SCREEN), []);

  const finish = () => {
    logClick(BUTTON, SCREEN, '-');
    return run(endSignUp, { leave: (isOver) => isOver && openHome() });
  };

  return (
    <View style={[styles.page, { paddingBottom: bottom + 16 }]}>
      <View style={styles.body}>
        <SeenAnimation source={successAnimation} style={{ width: '100%' }} />
        <TextComponent variant="DMSansSemiBold24" role="heading" style={[styles.text, { color: ink.text }]}>
          Request Confirmed!
        </TextComponent>
        <TextComponent variant="DMSansMedium16" style={[styles.text, { color: ink.muted }]}>
          Thank you for your interest! One of our experts will reach out to you soon.
        </TextComponent>
      </View>
      <OnboardButton title={BUTTON} loading={isSaving} onPress={finish} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, backgroundColor: ink.onDark },
  body: { flex: 1, justifyContent: 'center', gap: 12 },
  text: { textAlign: 'center' },
});
