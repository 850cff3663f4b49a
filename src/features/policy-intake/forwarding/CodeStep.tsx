import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { CODE_LENGTH, CodeBoxes } from '@/forms/CodeBoxes';
import { callTrackEvent } from '@/platform/analytics';
import { attribution } from '@/platform/services';
import { getRegisteredMailApi, policyAuthOtpApi, policyVerifyEmailApi, showTryAgain, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { arrowRight } from '@/ui/icons/kit';
import { warning } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBackgroundTimer } from '@/ui/useBackgroundTimer';
import { useBusy } from '@/ui/useBusy';

interface CodeStepProps {
  email: string;
  onVerified: () => void;
  onChangeEmail: () => void;
}

/** Seconds until the user may ask for another code. */
const RESEND = 60;

/** Asks for the code that was mailed to the address. */
export function CodeStep({ email, onVerified, onChangeEmail }: CodeStepProps) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);
  const [resendIn, restartResend] = useBackgroundTimer(RESEND);
  const [isChecking, runCheck] = useBusy();
  const [, runResend] = useBusy();
  const boxes = useRef<TextInputInstance>(null);

  useEffect(() => {
    const timer = setTimeout(() => boxes.current?.focus(), 300);
    return () => clearTimeout(timer);
  }, []);

  const enter = (typed: string) => {
    setCode(typed);
    setIsInvalid(false);
  };

  const resend = () => {
    restartResend(RESEND);
    runResend(() => dispatch(policyVerifyEmailApi({ emailId: email })), {
      show: (reply) => {
        if (reply?.status === 200) return enter('');
        // No new code was sent, so there is nothing to wait for.
        restartResend(0);
        showTryAgain();
      },
    });
  };

  const sendCode = async () => {
    const appsFlyerId = await attribution.getId().catch(() => undefined);
    const reply = await dispatch(policyAuthOtpApi({ otp: code, emailId: email, appsFlyerId }));
    const registered = dispatch(getRegisteredMailApi());
    // After a failure the address may be verified all the same. A second try would be refused: "already linked".
    const isVerified =
      reply?.status === 200 ||
      !!(await registered)?.data?.data?.policyForwardEmails?.some((each) => each.email === email);
    callTrackEvent('Forward_policy_status', { Email_ID: email, Verify_status: isVerified, ID_verified_other: false });
    return { isVerified, isRefused: reply?.response?.status === 401 };
  };
  const check = () =>
    runCheck(sendCode, {
      show: ({ isVerified, isRefused }) => {
        if (isVerified) onVerified();
        else if (isRefused) setIsInvalid(true);
      },
    });

  return (
    <>
      <Touchable hitSlop={12} disabled={isChecking} onPress={onChangeEmail} style={styles.change}>
        <TextComponent variant="DMSansSemiBold14" style={styles.link}>
          Change your email address
        </TextComponent>
      </Touchable>
      <CodeBoxes ref={boxes} code={code} onChange={enter} isInvalid={isInvalid} />
      <View style={styles.line}>
        {isInvalid && (
          <>
            <SvgImage source={{ uri: warning('#C4321C') }} style={styles.icon} />
            <TextComponent variant="DMSansMedium14" role="alert" style={styles.invalid}>
              Invalid OTP
            </TextComponent>
          </>
        )}
        <Touchable disabled={resendIn > 0} hitSlop={12} onPress={resend} style={styles.resend}>
          <TextComponent variant="DMSansMedium14" style={resendIn > 0 ? styles.dimmed : styles.link}>
            {resendIn > 0 ? `Resend (${resendIn} s)` : 'Resend code'}
          </TextComponent>
          {resendIn === 0 && <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.icon} />}
        </Touchable>
      </View>
      <OnboardButton title="Continue" disabled={code.length !== CODE_LENGTH} loading={isChecking} onPress={check} />
    </>
  );
}

const styles = StyleSheet.create({
  change: { alignSelf: 'flex-start' },
  link: { color: ink.brand, textDecorationLine: 'underline' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 24 },
  icon: { width: 16, height: 16 },
  invalid: { color: '#C4321C' },
  resend: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  dimmed: { color: ink.muted },
});
