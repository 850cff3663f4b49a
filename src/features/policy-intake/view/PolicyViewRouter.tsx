import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { checkFieldsError, questionMapper } from '@/common/rules/validation';
import type { QuestionErrors } from '@/forms/QuestionRenderer';
import { useViewQuestions } from '@/forms/usePolicyQuestions';
import { useBackPress } from '@/navigation/back';
import { leaveScreen, navigate } from '@/navigation/navigation';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { store, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { AlertModal } from '@/ui/AlertModal';
import { BottomBar } from '@/ui/BottomBar';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import type { FormHandle } from '@/ui/FormScroll';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { useHold, useNoSwipeBack } from '@/ui/useStayWhile';
import { PolicyView } from '../entry/PolicyView';
import { PolicyForm } from './PolicyForm';
import { usePolicyActions } from './usePolicyActions';
import { usePolicyRecord } from './usePolicyRecord';
import { ViewHeader } from './ViewHeader';

type PolicyViewProps = NativeStackScreenProps<AddPolicyParamList, 'PolicyViewRouter'>;

/** Shows, edits, verifies or deletes a policy. With "confirm" it shows the one that is being typed in. */
export function PolicyViewRouter(props: PolicyViewProps) {
  return props.route.params?.landingType === 'confirm' ? <PolicyView {...props} /> : <StoredPolicy {...props} />;
}

/** The way back. After a change of the insured members, saved or not, it leads to the portfolio. */
function useWayOut(isReady: boolean) {
  const isFocused = useScreenFocus();
  const candidates = useAppSelector(({ editCumViewPolicyState }) => editCumViewPolicyState.insuredMemberDetailsList);
  const insured = () => JSON.stringify(store.getState().editCumViewPolicyState.policyDetails.insuredDetails);
  const before = useRef<string>(undefined);
  useEffect(() => {
    before.current = isReady && isFocused ? insured() : undefined;
  }, [isReady, isFocused, candidates]);

  return () => {
    const isChanged = before.current !== undefined && before.current !== insured();
    if (isChanged) navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } });
    else leaveScreen();
  };
}

function StoredPolicy({ navigation, route }: PolicyViewProps) {
  const { landingType = 'normal', policyId = '', ...others } = route.params ?? {};
  const params = { ...others, policyId, landingType };
  const policyState = landingType === 'normal' ? 'Verified' : 'PendingVerification';
  const isEditing = params.displayType === 'edit';

  const { isReady, dataStatus, retry } = usePolicyRecord(params, policyState);
  const policy = useAppSelector(({ editCumViewPolicyState }) => editCumViewPolicyState.policyDetails);
  const questions = useViewQuestions(landingType, params.displayType ?? 'view');
  const [errors, setErrors] = useState<QuestionErrors>({});
  const [isAsking, setIsAsking] = useState(false);
  const form = useRef<FormHandle>(null);

  const leave = useWayOut(isReady);
  const { running, save, remove, verify } = usePolicyActions({ params, policyState, navigation, leave });
  const { hold } = useHold(!!running && running !== 'remove');
  const goBack = () => {
    if (!hold()) leave();
  };
  useNoSwipeBack();
  useBackPress(() => {
    goBack();
    return true;
  });

  const check = () => {
    Keyboard.dismiss();
    const failures = checkFieldsError(questionMapper(questions), true);
    // A stored policy may have a status that the form doesn't offer. Unchanged, that is no error.
    if (policy.status === store.getState().editCumViewPolicyState.seen[0]?.status) delete failures.status;
    setErrors(failures);
    if (Object.keys(failures).length === 0) return save(policy);
    appNotification('error', 'Validation Error', 'Kindly provide valid input(s) in highlighed field(s)');
    form.current?.showFirstError();
  };

  return (
    <AboveKeyboard style={styles.page}>
      <ViewHeader
        isEditing={isEditing}
        isVerifying={running === 'verify'}
        onBack={goBack}
        onEdit={isReady && !isEditing ? () => navigation.setParams({ displayType: 'edit' }) : undefined}
        onVerify={isReady && !isEditing && landingType === 'verify' ? verify : undefined}
      />
      {isReady && (
        <PolicyForm
          ref={form}
          policy={policy}
          questions={questions}
          errors={errors}
          onErrorsChange={setErrors}
          isEditing={isEditing}
          isSaving={!!running}
        />
      )}
      {!isReady && <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />}
      {isReady && isEditing && (
        <BottomBar>
          <View style={styles.button}>
            <ThemeButton
              title="Delete"
              variant="blue-outline-new"
              disabled={!!running}
              onPress={() => setIsAsking(true)}
            />
          </View>
          <View style={styles.button}>
            <ThemeButton title="Save" loading={running === 'save'} disabled={!!running} onPress={check} />
          </View>
        </BottomBar>
      )}
      <AlertModal
        visible={isAsking && isReady}
        title="Are you sure your want to delete?"
        description="Once deleted, this policy won't be available in your portfolio"
        confirmButton={{ text: 'Yes, Delete', onPress: () => remove(policy) }}
        cancelButton={{ text: 'Cancel', onPress: () => setIsAsking(false) }}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  button: { flex: 1 },
});
