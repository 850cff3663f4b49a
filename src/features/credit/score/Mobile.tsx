import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import { TextInputComponent } from '@/forms/TextInputComponent';
import { leaveScreen, navigate } from '@/navigation/navigation';
import type { CreditScoreParamList } from '@/navigation/params/credit';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { getCreditScoreTriggerOtpAsyncAction } from '@/store/actions';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { showCodeSent } from './codeSent';
import { ScorePage } from './ScorePage';

/** Asks for the number that the bureau knows, when it doesn't know the user's own. */
export function Mobile({ route: { params } }: { route: { params?: CreditScoreParamList['Mobile'] } }) {
  const dispatch = useAppDispatch();
  const mobileNumber = useAppSelector(({ creditScoreState }) => creditScoreState.userData?.mobileNumber) ?? '';
  const [isSending, run] = useBusy();
  const [error, setError] = useState('');
  const form = useRef<FormHandle>(null);
  const refuse = () => {
    setError('Enter a valid Mobile Number');
    form.current?.showFirstError();
  };

  const send = () =>
    getCreditScoreTriggerOtpAsyncAction(true).then(
      () => true,
      () => false,
    );
  const submit = () => {
    const validations = { minLength: 10 };
    const field = { name: 'mobileNumber', errorLabel: 'Mobile Number', value: mobileNumber, validations };
    if (onSubmitValidateUtil({ ...field, valueType: 'mobileNumber' }).isValid) {
      void run(send, {
        show: (isSent) => (isSent ? showCodeSent() : refuse()),
        lead: (isSent) => isSent && navigate('OTP', { hasMobileNumber: true }),
      });
    } else {
      refuse();
    }
  };

  return (
    <ScorePage title="Confirm mobile number" goBack={leaveScreen} disableClick={isSending}>
      <FormScroll ref={form} contentContainerStyle={styles.content}>
        <TextComponent variant="DMSansMedium16" style={styles.text}>
          {params?.title}
        </TextComponent>
        <TextInputComponent
          name="mobileNumber"
          label="Mobile number"
          inputV2
          inputType="number"
          validations={{ maxLength: 10, allowedDecimal: false }}
          value={mobileNumber}
          readonly={isSending}
          hasError={!!error}
          message={error}
          onChange={({ value }) => {
            setError('');
            dispatch(action.creditScoreAction.userDataChangeAction({ mobileNumber: value }));
          }}
        />
        <ThemeButton title="Get OTP" loading={isSending} onPress={submit} />
      </FormScroll>
    </ScorePage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16 },
  text: { color: '#374257' },
});
