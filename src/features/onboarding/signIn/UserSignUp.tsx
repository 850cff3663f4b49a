import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inputValidator } from '@/common/rules/formatting';
import { setUserAttribute } from '@/platform/analytics';
import { logClick, logVisit } from '@/platform/events';
import { phoneHint } from '@/platform/phoneHint';
import { platformName } from '@/platform/platformName';
import { statusBar } from '@/platform/statusBar';
import { showFailure, useAppDispatch } from '@/store';
import { getOtpValue, setUserMobileNumber } from '@/store/actions';
import { COLORS, SIZES } from '@/theme/theme';
import { AlertModal } from '@/ui/AlertModal';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { ConsentLine } from './ConsentLine';
import { NumberInput } from './NumberInput';
import { SignUpPage } from './SignUpPage';

const SCREEN = 'otpgenscreen';
const isIos = platformName() === 'ios';
const TOP_SPACE = isIos && SIZES.height > 750 ? 80 : (statusBar.height ?? 0) + 20;

const digitsOf = (text: string) => text.replace(/[^0-9]/g, '');

/** What follows the country code; a number without one is not taken over. */
const numberOfHint = (hint: string) => /^1?91(.*)$/.exec(digitsOf(hint))?.[1] ?? '';

/** The first step of signing in and up: the mobile number that the code goes to. */
export function UserSignUp() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [number, setNumber] = useState('');
  const [loading, run] = useBusy(number);
  const [hasHintFailed, setHasHintFailed] = useState(false);

  // Pasted numbers hold spaces, and the country code that stands before the field already.
  const enterNumber = (text: string) =>
    setNumber(inputValidator('number', digitsOf(text), undefined, { maxLength: 10, before: number }));

  useEffect(() => {
    // iOS has no such hint; there the keyboard offers the number.
    if (!isIos) {
      phoneHint
        .request()
        .then((hint) => setNumber((typed) => typed || numberOfHint(hint)))
        .catch(() => setHasHintFailed(true));
    }
    logVisit(SCREEN);
  }, []);

  const sendCode = async () => {
    dispatch(setUserMobileNumber(number));
    const reply = await dispatch(getOtpValue(number));
    setUserAttribute('mobile', `+91${number}`);
    logClick('Generate OTP', SCREEN, 'na');
    return reply;
  };

  const generateOtp = () => {
    // The Enter key counts where the button does.
    if (number.length !== 10) return;
    run(sendCode, {
      show: (reply) => reply?.status !== 200 && showFailure(reply),
      lead: (reply) => reply?.status === 200 && navigation.navigate('OtpVerify', { mobileNo: number }),
    });
  };

  return (
    <SignUpPage isBranded>
      <View style={styles.content}>
        <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
          Let’s get started
        </TextComponent>
        <TextComponent variant="DMSansMedium16" style={styles.text}>
          We'll send a one time password (OTP) to verify your mobile number
        </TextComponent>
        <NumberInput number={number} enterNumber={enterNumber} onSubmit={generateOtp} />
        <View style={styles.button}>
          <OnboardButton title="Generate OTP" disabled={number.length !== 10} loading={loading} onPress={generateOtp} />
        </View>
        <ConsentLine />
      </View>
      <AlertModal
        visible={hasHintFailed}
        title="Failed to fetch phone number hint. Make sure Google Play Services are available."
        confirmButton={{ text: 'OK', variant: 'black', onPress: () => setHasHintFailed(false) }}
      />
    </SignUpPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: TOP_SPACE },
  title: { color: COLORS.primaryText },
  text: { marginTop: 8, marginBottom: 32, color: '#696969' },
  button: { marginTop: 24, marginBottom: 20 },
});
