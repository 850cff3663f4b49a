import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import { CheckBox } from '@/forms/CheckBox';
import { TextInputComponent } from '@/forms/TextInputComponent';
import { navigate, openHome } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { getCreditScoreTriggerOtpAsyncAction } from '@/store/actions';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { PrivacyPolicy } from '@/ui/shared/PrivacyPolicy';
import { useBusy } from '@/ui/useBusy';
import { showCodeSent } from './codeSent';
import { reportAttributes } from './events';
import { ScorePage } from './ScorePage';

const { userDataChangeAction } = action.creditScoreAction;

const yesNo = (value: unknown) => (value ? 'Yes' : 'No');

/** Where every fetch of the credit score begins: the PAN, and the consent to ask the bureau. */
export function Pan() {
  const dispatch = useAppDispatch();
  const { userData, creditData } = useAppSelector(({ creditScoreState }) => creditScoreState);
  const { pan = '', consentCreditReportFetch: hasConsent = false, mobileNumber } = userData ?? {};
  const [isSending, run] = useBusy();
  const [error, setError] = useState('');
  const form = useRef<FormHandle>(null);
  const [hasTerms, setHasTerms] = useState(false);

  const send = async () => {
    await getCreditScoreTriggerOtpAsyncAction();
    showCodeSent();
    callTrackEvent('CS_report_details', {
      ...reportAttributes(creditData),
      CS_PAN_entered: yesNo(pan),
      CS_consent_status: yesNo(hasConsent),
      CS_mobile_entered: yesNo(mobileNumber),
    });
  };
  const submit = () => {
    const field = {
      name: 'pan',
      errorLabel: 'PAN',
      value: pan,
      valueType: 'panNumber',
      validations: { minLength: 10 },
    };
    if (onSubmitValidateUtil(field).isValid) {
      void run(send, { lead: () => navigate('OTP', { hasMobileNumber: false }) });
    } else {
      setError('Enter a valid PAN number');
      form.current?.showFirstError();
    }
  };

  return (
    <ScorePage title="Fetch credit score" goBack={openHome}>
      <FormScroll ref={form} contentContainerStyle={styles.content}>
        <TextInputComponent
          name="pan"
          label="Permanent Account Number (PAN)"
          inputV2
          inputType="alphaNumeric"
          validations={{ maxLength: 10, textTransform: 'uppercase', allowedSpace: false }}
          value={pan}
          readonly={isSending}
          hasError={!!error}
          message={error}
          onChange={({ value }) => {
            setError('');
            dispatch(userDataChangeAction({ pan: value }));
          }}
        />
        <CheckBox
          name="consentCreditReportFetch"
          value={hasConsent}
          onChange={({ value }) => dispatch(userDataChangeAction({ consentCreditReportFetch: value }))}
          label="I authorize Vantiro to send the information to RBI approved Credit Bureau to fetch my credit score & agree to Credit Bureau’s"
          link={{ text: 'Consent Terms.', onPress: () => setHasTerms(true) }}
        />
        <ThemeButton title="Submit" disabled={!hasConsent} loading={isSending} onPress={submit} />
      </FormScroll>
      <PrivacyPolicy policyType="experian_policy" modalVisible={hasTerms} setModalVisible={setHasTerms} />
    </ScorePage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16 },
});
