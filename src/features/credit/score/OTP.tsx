import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInputInstance, View } from 'react-native';
import { fetchingScore } from '@/assets/credit/pictures';
import { CODE_LENGTH, CodeBoxes } from '@/forms/CodeBoxes';
import { ErrorText } from '@/forms/ErrorText';
import { WithMessage } from '@/forms/shared/WithMessage';
import { leaveScreen, navigate } from '@/navigation/navigation';
import { useOpening } from '@/navigation/opening';
import type { CreditScoreParamList } from '@/navigation/params/credit';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { getCreditScoreTriggerOtpAsyncAction, getCreditScoreVerifyOtpAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useBackgroundTimer } from '@/ui/useBackgroundTimer';
import { useBusy } from '@/ui/useBusy';
import { showCodeSent } from './codeSent';
import { refusalText } from './refusal';
import { ScorePage } from './ScorePage';

const WAIT = 60;

const Fetching = () => (
  <View style={styles.fetching} role="progressbar" aria-label="Loading">
    <SvgImage source={{ uri: fetchingScore }} style={styles.picture} />
    <TextComponent variant="DMSansSemiBold20" style={styles.title}>
      Fetching credit score...
    </TextComponent>
  </View>
);

function CodeForm({ hasMobileNumber }: { hasMobileNumber: boolean }) {
  const dispatch = useAppDispatch();
  const mobileNumber = useAppSelector(({ creditScoreState }) => creditScoreState.userData?.mobileNumber) ?? '';
  const [isVerifying, runVerify] = useBusy();
  const [isResending, runResend] = useBusy();
  const [secondsLeft, restart] = useBackgroundTimer(WAIT);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const boxes = useRef<TextInputInstance>(null);

  // Once the screen has come in, or the phone would slide it along with the keyboard.
  useEffect(() => {
    if (isVerifying) return;
    const timer = setTimeout(() => boxes.current?.focus(), 300);
    return () => clearTimeout(timer);
  }, [isVerifying]);

  const beginAnew = () => {
    restart(WAIT);
    setCode('');
  };

  /** The words of a refusal; nothing once the report is there. */
  const verify = () => getCreditScoreVerifyOtpAsyncAction({ otp: code }).then(() => undefined, refusalText);
  const isWrongCode = (refusal = '') => refusal.includes('Invalid OTP');

  const submit = () => {
    if (code.length !== CODE_LENGTH) return setError('The OTP entered is not in correct length');
    setError('');
    void runVerify(verify, {
      show: (refusal) => {
        if (refusal === undefined) return;
        beginAnew();
        if (isWrongCode(refusal)) setError(refusal);
      },
      lead: (refusal) => {
        if (refusal === undefined) navigate('CreditScoreHome');
        else if (refusal.includes('Enter your mobile number')) navigate('Mobile', { title: refusal });
        else if (!isWrongCode(refusal)) {
          navigate('ErrorScreen', { type: refusal.includes('Credit history not found') ? 'notFound' : 'wentWrong' });
        }
      },
    });
  };

  const sendAgain = async () => {
    try {
      await getCreditScoreTriggerOtpAsyncAction(hasMobileNumber);
    } catch (failure) {
      // The number went with the failure, and without it no code could come the next time.
      dispatch(action.creditScoreAction.userDataChangeAction({ mobileNumber }));
      throw failure;
    }
    showCodeSent('OTP sent again succesfully');
  };

  return (
    <ScorePage title={isVerifying ? '' : 'Fetch credit score'} goBack={leaveScreen} disableClick={isVerifying}>
      {isVerifying ? (
        <Fetching />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View style={styles.texts}>
            <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
              Verify OTP
            </TextComponent>
            <TextComponent variant="DMSansMedium14" style={styles.text}>
              Please enter the OTP sent to mobile number
              {hasMobileNumber && ` XXX XXX ${mobileNumber.slice(6) || 'XXXX'}`}
            </TextComponent>
          </View>
          <WithMessage message={error}>
            <CodeBoxes ref={boxes} code={code} onChange={setCode} isInvalid={false} hasError={!!error} />
            <ErrorText message={error} hasError />
          </WithMessage>
          <ThemeButton title="Submit" disabled={!code || isResending} onPress={submit} />
          <TextComponent variant="DMSansMedium14" style={styles.resend}>
            Didn’t get the OTP?{' '}
            {secondsLeft > 0 ? (
              <TextComponent variant="DMSansSemiBold14" style={styles.link}>
                Resend ({secondsLeft} s)
              </TextComponent>
            ) : (
              <TextComponent
                variant="DMSansSemiBold14"
                role="button"
                style={styles.link}
                onPress={() => void runResend(sendAgain, { show: beginAnew })}
              >
                Resend
              </TextComponent>
            )}
          </TextComponent>
        </ScrollView>
      )}
    </ScorePage>
  );
}

/** The code that the bureau has sent, which brings the report. */
export function OTP({ route: { params } }: { route: { params?: CreditScoreParamList['OTP'] } }) {
  // Begins anew with each opening: the screen that asks for the mobile number may have requested another code.
  return <CodeForm key={useOpening()} hasMobileNumber={!!params?.hasMobileNumber} />;
}

const styles = StyleSheet.create({
  fetching: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingBottom: 80 },
  picture: { width: 240, height: 180 },
  content: { gap: 24, padding: 16 },
  texts: { gap: 8 },
  title: { color: ink.text },
  text: { color: '#374257' },
  resend: { textAlign: 'center', color: '#374257' },
  link: { color: ink.brand },
});
