import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { sameId } from '@/common/ids';
import { policyStatusOf } from '@/common/rules/policies';
import { checkAllFieldsNotBlank, checkFieldsError, questionMapper } from '@/common/rules/validation';
import type { QuestionChange } from '@/forms/InputRenderer';
import { InsurerHeaderCard } from '@/forms/InsurerHeaderCard';
import { policyChangeOf } from '@/forms/policyChange';
import { policyConfig } from '@/forms/policyConfig';
import { type QuestionErrors, QuestionRenderer } from '@/forms/QuestionRenderer';
import { useInsurers } from '@/forms/useInsurers';
import { useOwnPolicyDraft } from '@/forms/useOwnPolicyDraft';
import { openHome, replaceStack } from '@/navigation/navigation';
import type { PaymentHistoryScreens } from '@/navigation/params/payment-history';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { savePolicyAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { BottomBar } from '@/ui/BottomBar';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { Fields } from '@/ui/Fields';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useStayWhile } from '@/ui/useStayWhile';
import { usePaidPolicyQuestions } from './questions';

const { savePolicyDetailsChange, stateChange } = action.addPolicyAction;

const steps = policyConfig.getStep();

/** The last questions about a paid policy. After "Confirm policy details" the portfolio holds it. */
export function PostPayment({ route }: { route: { params?: PaymentHistoryScreens['PostPayment'] } }) {
  const step = Number(route.params?.step ?? 3);
  const busy = useBusy();
  const goBack = useStayWhile(busy[0]);
  useOwnPolicyDraft();
  return (
    <AboveKeyboard style={styles.page}>
      <PrimaryHeader title="Enter policy details" showLogo={false} goBack={goBack} />
      {steps[step] ? (
        <PaidPolicyForm step={step} busy={busy} />
      ) : (
        <TextComponent variant="DMSansMedium14" role="alert" style={styles.unknown}>
          Something went wrong
        </TextComponent>
      )}
    </AboveKeyboard>
  );
}

function PaidPolicyForm({ step, busy: [isSaving, run] }: { step: number; busy: ReturnType<typeof useBusy> }) {
  const dispatch = useAppDispatch();
  const policy = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails);
  const owner = useAppSelector(({ postPaymentInsState }) => postPaymentInsState.selectedMember);
  const payment = useAppSelector(({ policyJourney }) => policyJourney.fullData);
  const { insurers, dataStatus } = useInsurers();
  const insurer = insurers.find(({ id }) => sameId(id, policy.insurerId));
  const questions = usePaidPolicyQuestions();
  const form = useRef<FormHandle>(null);
  const [errors, setErrors] = useState<QuestionErrors>({});

  // The questions follow the step that the store holds.
  const takeOver = useEffectEvent(() => void dispatch(stateChange({ step, familyMemberId: owner.familyMemberId })));
  useFocusEffect(useCallback(() => takeOver(), [step]));

  const file = async () => {
    const { familyMemberId } = owner;
    const paid = { ...policy, bbpsTransactionId: payment?.transactionId, status: policyStatusOf(policy) };
    await savePolicyAsyncAction(paid, familyMemberId);
    // From a payment that a link has opened, the way home leads back to the page beneath.
    appNotification('success', 'Success', 'Policy Added');
  };
  const submit = () => {
    const failures = checkFieldsError(questionMapper(questions));
    setErrors(failures);
    if (Object.keys(failures).length) return form.current?.showFirstError();
    void run(file, { leave: () => replaceStack('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } }) });
  };
  const change = (changed: QuestionChange) => {
    setErrors({ ...errors, [changed.errorKeyName ?? changed.name]: undefined });
    dispatch(savePolicyDetailsChange(policyChangeOf(changed, policy)));
  };

  return (
    <>
      <FormScroll ref={form} contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <InsurerHeaderCard
            logo={insurer?.logo ?? payment?.billerImageUrl}
            name={insurer?.name ?? payment?.policyJourneyDetails?.insurerName}
            isLoading={dataStatus.loading && !insurer}
            isLarge
          />
          <Fields isSaving={isSaving}>
            <QuestionRenderer questions={questions} errors={errors} onChange={change} />
          </Fields>
        </View>
      </FormScroll>
      <BottomBar>
        <View style={styles.skip}>
          <ThemeButton title="Skip" variant="blue-outline-new" disabled={isSaving} onPress={openHome} />
        </View>
        <View style={styles.confirm}>
          <ThemeButton
            title="Confirm policy details"
            disabled={!checkAllFieldsNotBlank(questionMapper(questions).map(({ value }) => value))}
            loading={isSaving}
            onPress={submit}
          />
        </View>
      </BottomBar>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  unknown: { paddingVertical: 48, textAlign: 'center' },
  content: { padding: 16 },
  card: { padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  skip: { flex: 29 },
  confirm: { flex: 69 },
});
