import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { wentWrong } from '@/assets/onboarding/pictures';
import { goBack } from '@/navigation/back';
import { COLORS } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { OnboardHeader } from '@/ui/onboardHeader/OnboardHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { SignUpPage } from './SignUpPage';

/** What to do when signing in failed: the step before once more, or another number. */
export function ErrorHandle() {
  const navigation = useNavigation();
  const changeNumber = () => navigation.navigate('UserSignUp');
  return (
    <SignUpPage>
      <OnboardHeader showProgress={false} />
      <View style={styles.body}>
        <SvgImage source={{ uri: wentWrong }} style={styles.picture} />
        <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
          Oops, something went wrong
        </TextComponent>
        <TextComponent variant="DMSansMedium16" style={styles.text}>
          Life can throw curveballs that disrupt our plans.
        </TextComponent>
      </View>
      <View style={styles.buttons}>
        <OnboardButton title="Retry" showArrow={false} onPress={() => goBack() || changeNumber()} />
        <OnboardButton title="Change mobile number" variant="outlined" showArrow={false} onPress={changeNumber} />
      </View>
    </SignUpPage>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 280, height: 220 },
  title: { marginTop: 32, textAlign: 'center', color: COLORS.primaryText },
  text: { marginTop: 8, textAlign: 'center', color: COLORS.greyText },
  buttons: { gap: 12 },
});
