import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sameId } from '@/common/ids';
import { isUser, sameMember } from '@/common/members';
import { checkAllFieldsNotBlank, checkFieldsError, questionMapper } from '@/common/rules/validation';
import type { QuestionChange } from '@/forms/InputRenderer';
import { InsurerHeaderCard } from '@/forms/InsurerHeaderCard';
import { policyChangeOf } from '@/forms/policyChange';
import { policyConfig } from '@/forms/policyConfig';
import { type QuestionErrors, QuestionRenderer } from '@/forms/QuestionRenderer';
import { SearchInput } from '@/forms/SearchInput';
import { holderOf } from '@/forms/shared/memberSelection';
import { useInsurers } from '@/forms/useInsurers';
import { useOwnPolicyDraft } from '@/forms/useOwnPolicyDraft';
import { useStepQuestions } from '@/forms/usePolicyQuestions';
import { leaveScreen } from '@/navigation/navigation';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { action, fetchFamilyData, store, useAppDispatch, useAppSelector } from '@/store';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import type { FormHandle } from '@/ui/FormScroll';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { CategoryScreen } from './CategoryScreen';
import { EntryPage } from './EntryPage';
import { logDetails } from './entryEvents';
import { InsurerScreen } from './InsurerScreen';
import { usePolicyLookup } from './usePolicyLookup';

type ManualEntryProps = NativeStackScreenProps<AddPolicyParamList, 'ManualEntry'>;

const { initiatePolicyDetail, stateChange, savePolicyDetailsChange, addRemovePressAction } = action.addPolicyAction;

const LAST = 3;
const steps = policyConfig.getStep();

/** The manual entry of a policy, with a screen for each step. The answers lie in the store. */
export function ManualEntryHome(props: ManualEntryProps) {
  const { step = '0', category, insurerId } = props.route.params ?? {};
  useOwnPolicyDraft();
  const answered = useAppSelector(({ addPolicyState: { policyDetails } }) => {
    if (policyDetails.insurerId || (insurerId && category)) return LAST;
    return policyDetails.subCategoryId ? 1 : 0;
  });
  if (!/^\d$/.test(step) || !steps[Number(step)]) {
    return (
      <EntryPage title="Add policy">
        <TextComponent variant="DMSansMedium14" role="alert" style={styles.unknown}>
          Something went wrong
        </TextComponent>
      </EntryPage>
    );
  }
  // A link may skip the first two steps. They come first if the kind of insurance or the insurer is missing.
  const index = Math.min(Number(step), answered);
  return <EntryStep key={index} {...props} index={index} />;
}

function EntryStep({ navigation, route, index }: ManualEntryProps & { index: number }) {
  const { familyMemberId = null, onboardingPro, category } = route.params ?? {};
  const { title, continueButton, hasInsurerDetail } = steps[index]!;
  const dispatch = useAppDispatch();
  const policy = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails);
  const questions = useStepQuestions();
  const family = useFetched('familyData', fetchFamilyData);
  const list = useInsurers({ isOn: index > 0 });
  const [search, setSearch] = useState('');
  const [errors, setErrors] = useState<QuestionErrors>({});
  const [isMovingOn, run] = useBusy();
  const form = useRef<FormHandle>(null);
  const lookup = usePolicyLookup({
    isOn: !!continueButton,
    onTaken: () => setErrors((others) => ({ ...others, policyNumber: 'Entered policy already in your portfolio' })),
    onFree: () => {
      const { familyMemberId: owner } = store.getState().addPolicyState;
      if (!sameMember(owner, familyMemberId)) navigation.setParams({ familyMemberId: owner });
    },
  });
  // Every policy has a number. If there is none, the form has begun anew.
  if (!policy.policyNumber && Object.values(errors).some(Boolean)) setErrors({});
  const insurer = list.insurers.find(({ id }) => sameId(id, policy.insurerId));

  // A link may hold the first two answers.
  const startForm = useEffectEvent(() => {
    const { categoryId, subCategory, subCategoryId, insurerId } = route.params ?? {};
    if (!insurerId || !category) return;
    const ids = { categoryId: Number(categoryId), subCategoryId: Number(subCategoryId), insurerId };
    dispatch(initiatePolicyDetail({ category, subCategory, ...ids }));
  });
  useEffect(() => startForm(), []);

  // The store's step and owner are those of the screen in front.
  const takeOver = useEffectEvent(() => {
    const { familyMemberId: held, policyDetails } = store.getState().addPolicyState;
    let owner = index === LAST && !isUser(held) ? held : familyMemberId;
    // A link without a member opens the form as it was left, with its owner.
    const isResumed = !!continueButton && !category && route.params?.familyMemberId === undefined;
    if (isResumed) owner = holderOf(policyDetails.insuredDetails ?? [], held) ?? null;
    if (!sameMember(owner, familyMemberId)) navigation.setParams({ familyMemberId: owner });
    dispatch(stateChange({ step: index, familyMemberId: owner }));
  });
  useFocusEffect(useCallback(() => takeOver(), [familyMemberId]));

  const change = (answer: QuestionChange) => {
    if (answer.name === 'policyNumber') lookup.change(String(answer.value ?? ''));
    dispatch(savePolicyDetailsChange(policyChangeOf(answer, policy)));
    const key = answer.errorKeyName ?? answer.name;
    if (errors[key]) setErrors({ ...errors, [key]: '' });
  };

  const moveOn = () => {
    // This screen was opened for a later step, and now shows the next one by itself.
    if (index < Number(route.params?.step ?? 0)) return;
    if (route.params?.isChange) return leaveScreen();
    if (index + 1 < LAST) {
      navigation.navigate('ManualEntry', { step: String(index + 1), familyMemberId });
      return;
    }
    const { policyDetails, familyMemberId: owner } = store.getState().addPolicyState;
    const { categoryId = 0, subCategoryId = 0, policyId } = policyDetails;
    const ids = { categoryId, subCategoryId, policyId: policyId ?? 0, familyMemberId: owner };
    navigation.navigate('PolicyView', { ...ids, onboardingPro, landingType: 'confirm', displayType: 'view' });
  };

  const checkAndMoveOn = (isFree: boolean) => {
    if (!isFree) return form.current?.showFirstError();
    // The look-up may have changed the answers.
    const asked = policyConfig.getQuestion();
    const failures = checkFieldsError(questionMapper(asked));
    setErrors(failures);
    if (Object.keys(failures).length > 0) return form.current?.showFirstError();
    logDetails(asked);
    moveOn();
  };
  const next = () => void run(lookup.settle, { lead: checkAndMoveOn });

  const isComplete = checkAllFieldsNotBlank(questionMapper(questions).map(({ value }) => value));
  const searchField = index === 1 && (
    <SearchInput placeholder="Search Insurer" value={search} onChange={({ value }) => setSearch(value)} />
  );

  return (
    <EntryPage ref={form} title={title} fixed={searchField}>
      {family.dataStatus.loading ? (
        <View style={styles.loading}>
          <DataFetchingCard dataStatus={family.dataStatus} retryCall={family.retry} />
        </View>
      ) : (
        <>
          {hasInsurerDetail && (
            <InsurerHeaderCard
              logo={insurer?.logo}
              name={insurer?.name}
              isLoading={list.dataStatus.loading && !insurer}
              onEdit={() => navigation.navigate('ManualEntry', { step: '1', isChange: true, familyMemberId })}
            />
          )}
          {index === 0 && <CategoryScreen onNext={next} />}
          {index === 1 && <InsurerScreen search={search} list={list} onNext={next} />}
          {continueButton && (
            <>
              <QuestionRenderer
                questions={questions}
                errors={errors}
                newPolicyStyle
                familyMemberId={familyMemberId}
                onChange={change}
                onAddRemovePress={(type, row) => dispatch(addRemovePressAction({ type, index: row }))}
              />
              <OnboardButton
                title="Add policy"
                showArrow={false}
                disabled={!isComplete}
                loading={isMovingOn}
                buttonStyle={styles.button}
                onPress={next}
              />
            </>
          )}
        </>
      )}
    </EntryPage>
  );
}

const styles = StyleSheet.create({
  unknown: { paddingVertical: 48, textAlign: 'center' },
  loading: { height: 320 },
  button: { marginTop: 24 },
});
