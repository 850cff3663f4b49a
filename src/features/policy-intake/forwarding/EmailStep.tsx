import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import { TextInputComponentNew } from '@/forms/TextInputComponentNew';
import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { policyVerifyEmailApi, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';

interface EmailStepProps {
  email: string;
  isLinked: boolean;
  onLinked: () => void;
  onClose: () => void;
  onSent: (email: string) => void;
}

/** The beginning of the server's message if the address belongs to another account. */
const LINKED = 'Oops! This email is already linked to mobile number';

const checkEmail = (value: string) =>
  onSubmitValidateUtil({ name: 'email', errorLabel: '', valueType: 'email', value }).isValid
    ? undefined
    : 'Enter the correct email address';

/** Asks for the address. The server then mails a code to it. */
export function EmailStep({ email, isLinked, onLinked, onClose, onSent }: EmailStepProps) {
  const dispatch = useAppDispatch();
  const [address, setAddress] = useState(email);
  const [isChecked, setIsChecked] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  const [isSending, run] = useBusy();
  const error = refusal ?? (isChecked ? checkEmail(address) : undefined);

  const submit = () => {
    setIsChecked(true);
    setRefusal(undefined);
    if (checkEmail(address)) return;
    callTrackEvent('Forward_policy_status', { Email_ID: address });
    run(() => dispatch(policyVerifyEmailApi({ emailId: address })), {
      show: (reply) => {
        if (reply?.status === 200) return onSent(address);
        const message = reply?.response?.data?.message;
        setRefusal(message);
        if (message?.startsWith(LINKED)) onLinked();
      },
    });
  };

  const askSupport = () => {
    onClose();
    navigate('ProfileNavigator', { screen: 'Support' });
  };

  return (
    <>
      <View style={styles.field}>
        <TextInputComponentNew
          name="email"
          fieldName="Email Address*"
          label="Enter email address"
          value={address}
          inputType="email"
          validations={{ maxLength: 60 }}
          hasError={!!error}
          message={error}
          disabled={isSending}
          onChange={({ value }) => {
            setAddress(value);
            setRefusal(undefined);
          }}
        />
      </View>
      {isLinked && (
        <View style={styles.support}>
          <TextComponent variant="DMSansRegular12" style={styles.text}>
            If you don't recognize the number, please create a support ticket
          </TextComponent>
          <Touchable hitSlop={12} onPress={askSupport} style={styles.way}>
            <TextComponent variant="DMSansSemiBold14" style={styles.link}>
              Vantiro Support
            </TextComponent>
            <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.arrow} />
          </Touchable>
        </View>
      )}
      <OnboardButton title="Submit" disabled={!address} loading={isSending} onPress={submit} />
    </>
  );
}

const styles = StyleSheet.create({
  // The field has the margins of a card, which the sheet has already.
  field: { marginHorizontal: -12 },
  support: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: ink.surface },
  text: { color: ink.muted },
  way: { flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'center', gap: 4 },
  link: { color: ink.brand },
  arrow: { width: 16, height: 16 },
});
