import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import type { ApiError } from '@/api';
import { appNotification } from '@/api/appNotification';
import { CODE_LENGTH, CodeBoxes } from '@/forms/CodeBoxes';
import type { RootParamList } from '@/navigation/routes';
import { callFirebaseEvent, callTrackEvent, setUserAttribute } from '@/platform/analytics';
import { logClick, logVisit } from '@/platform/events';
import { engagement } from '@/platform/services';
import { smsCode } from '@/platform/smsCode';
import { showFailure, store, useAppDispatch } from '@/store';
import { authenticateOtpValue, getOtpValue } from '@/store/actions';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { refresh } from '@/ui/icons/line';
import { OnboardHeader } from '@/ui/onboardHeader/OnboardHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBackgroundTimer } from '@/ui/useBackgroundTimer';
import { useBusy } from '@/ui/useBusy';
import { ConsentLine } from './ConsentLine';
import { installIds } from './installIds';
import { openResumePage } from './resumePage';
import { SignUpPage } from './SignUpPage';

/** In seconds: until another code may be asked for, and the life of a code. */
const RESEND = 30;
const EXPIRY = 120;
const MOST_REFUSALS = 3;
/** What the events of the buttons call this screen. */
const SCREEN = 'newonboarding';

function logSignIn(mobileNo: string) {
  engagement.user.login(mobileNo);
  setUserAttribute('login', mobileNo);
  callTrackEvent('WE_Login_Event', { Mobile_number: mobileNo });
  logClick('OTP_Verify', SCREEN, 'success');
  callTrackEvent('OTP_Verify', { status: 'success', type: 'normal' });
  callFirebaseEvent('otp_verified', { Verify_status: true });
}

function showProblem() {
  logClick('OTP_Verify', SCREEN, 'fail');
  callTrackEvent('OTP_Verify', { status: 'fail', type: 'normal' });
}

/** The second step of signing in: the code that came by SMS. */
export function OTPVerify({ navigation, route }: NativeStackScreenProps<RootParamList, 'OtpVerify'>) {
  const mobileNo = route.params?.mobileNo ?? store.getState().authState.mobileNumber;
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);
  const [isVerifying, setIsVerifying] = useState(false);
  const [isResending, run] = useBusy();
  const [isListening, setIsListening] = useState(true);
  const [resendIn, restartResend] = useBackgroundTimer(RESEND);
  const [expiresIn, restartExpiry] = useBackgroundTimer(EXPIRY);
  const boxes = useRef<TextInputInstance>(null);
  const refusals = useRef(0);
  /** What stands in the boxes, also for a check that began with another code. */
  const typed = useRef('');
  /** The check that runs. One that is no longer the current one signs nobody in, and says nothing. */
  const check = useRef<symbol>(undefined);

  const changeNumber = () => navigation.navigate('UserSignUp');

  const endCheck = () => {
    check.current = undefined;
    setIsVerifying(false);
  };

  const refuse = (otp: string) => {
    refusals.current += 1;
    if (typed.current === otp) setIsInvalid(true);
    if (refusals.current < MOST_REFUSALS) return;
    appNotification('error', 'You have entered the wrong password 3 times.');
    changeNumber();
  };

  const callVerifyToOtp = async (otp: string) => {
    if (check.current) return;
    const own = Symbol('check');
    check.current = own;
    const isCurrent = () => check.current === own;
    setIsVerifying(true);
    setIsListening(false);
    let failure: ApiError | undefined;
    try {
      await dispatch(authenticateOtpValue({ mobileNumber: mobileNo, otp, ...(await installIds()) }, isCurrent));
    } catch (reason) {
      failure = reason as ApiError;
    }
    if (!isCurrent()) return;
    endCheck();
    if (!failure) {
      logSignIn(mobileNo);
      openResumePage(store.getState().authState.nextPage);
      return;
    }
    showProblem();
    if (failure.response?.status === 401) refuse(otp);
    else showFailure(failure);
    // The user may have corrected the code meanwhile.
    if (navigation.isFocused() && typed.current !== otp) enter(typed.current);
  };

  const enter = (next: string) => {
    typed.current = next;
    setCode(next);
    setIsInvalid(false);
    if (next.length === CODE_LENGTH) callVerifyToOtp(next);
  };

  const sendCode = async () => {
    const reply = await dispatch(getOtpValue(mobileNo));
    logClick('resend via sms', SCREEN, 'na');
    return reply;
  };

  const beginAnew = (before: string) => {
    refusals.current = 0;
    // The new code may have come before the answer, and stand there already.
    enter(typed.current === before ? '' : typed.current);
    restartExpiry(EXPIRY);
    setIsListening(true);
    boxes.current?.focus();
  };

  const resendOtp = () => {
    endCheck();
    restartResend(RESEND);
    setIsListening(false);
    const before = typed.current;
    run(sendCode, { show: (reply) => (reply?.status === 200 ? beginAnew(before) : showFailure(reply)) });
  };

  const readCode = useEffectEvent((read: string) => {
    setIsListening(false);
    enter(read);
  });
  useEffect(() => {
    if (isListening) return smsCode.listen((read) => readCode(read));
  }, [isListening]);

  useEffect(() => {
    logVisit('otpverifyscreen');
    const timer = setTimeout(() => boxes.current?.focus(), 100);
    return () => {
      clearTimeout(timer);
      // A user who goes back to change the number must not be signed in with the old number a moment later.
      check.current = undefined;
    };
  }, []);

  return (
    <SignUpPage isBranded>
      <OnboardHeader showProgress={false} handleBack={changeNumber} />
      <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
        Enter the 6 digit code sent to you at {mobileNo}
      </TextComponent>
      <Touchable onPress={changeNumber} hitSlop={12} style={styles.change}>
        <TextComponent variant="DMSansSemiBold14" style={styles.link}>
          Change your mobile number
        </TextComponent>
      </Touchable>
      <CodeBoxes ref={boxes} code={code} onChange={enter} isInvalid={isInvalid} />
      <View style={styles.error}>
        {isInvalid && (
          <TextComponent variant="DMSansMedium14" role="alert" style={styles.warning}>
            Invalid code
          </TextComponent>
        )}
      </View>
      <ConsentLine />
      <View style={styles.times}>
        {expiresIn > 0 ? (
          <TextComponent variant="DMSansMedium14" style={styles.dimmed}>
            Expires in {expiresIn} sec
          </TextComponent>
        ) : (
          <TextComponent variant="DMSansMedium14" role="status" style={styles.warning}>
            OTP expired
          </TextComponent>
        )}
        <Touchable disabled={resendIn > 0 || isResending} onPress={resendOtp} hitSlop={12} style={styles.resend}>
          {resendIn > 0 ? (
            <TextComponent variant="DMSansMedium14" style={styles.dimmed}>
              Resend OTP in {resendIn} sec
            </TextComponent>
          ) : (
            <>
              <SvgImage source={{ uri: refresh(ink.brand) }} style={styles.icon} />
              <TextComponent variant="DMSansSemiBold14" style={styles.link}>
                Resend OTP
              </TextComponent>
            </>
          )}
        </Touchable>
      </View>
      <OnboardButton
        title="Verify"
        disabled={code.length !== CODE_LENGTH}
        loading={isVerifying}
        onPress={() => callVerifyToOtp(code)}
      />
    </SignUpPage>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 24, color: COLORS.primaryText },
  change: { alignSelf: 'flex-start', marginTop: 12, marginBottom: 24 },
  link: { color: ink.brand, textDecorationLine: 'underline' },
  // Its place is kept, so that nothing moves when the message comes.
  error: { minHeight: 36, paddingTop: 8 },
  warning: { color: COLORS.errorBorderColor },
  times: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 8,
    justifyContent: 'space-between',
    marginTop: 24,
    marginBottom: 16,
  },
  resend: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16 },
  dimmed: { color: '#828CA1' },
});
