import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { categories } from '@/common/categories';
import type { QuestionChange } from '@/forms/InputRenderer';
import { InsurerHeaderCard } from '@/forms/InsurerHeaderCard';
import { policyChangeOf } from '@/forms/policyChange';
import { type QuestionErrors, QuestionRenderer } from '@/forms/QuestionRenderer';
import type { PolicyQuestion } from '@/forms/questions/question';
import { action, type PolicyDraft, useAppDispatch, useAppSelector } from '@/store';
import { Fields } from '@/ui/Fields';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { TextComponent } from '@/ui/TextComponent';
import { InsuredMemberSection } from './InsuredMemberSection';

const { savePolicyDetailsChange, addRemovePressAction } = action.editCumViewPolicyAction;

interface PolicyFormProps {
  policy: PolicyDraft;
  questions: PolicyQuestion[];
  errors: QuestionErrors;
  onErrorsChange: (errors: QuestionErrors) => void;
  isEditing: boolean;
  isSaving: boolean;
  ref: Ref<FormHandle>;
}

function insurerOf({ insurerDetails, category, motor, planName }: PolicyDraft) {
  const { logo, name } = (insurerDetails ?? {}) as { logo?: string; name?: string };
  return { logo, name, planName: String((category === 'Motor' ? motor?.planType : planName) || 'N/A') };
}

/** A stored policy, to be read or edited. */
export function PolicyForm({ policy, questions, errors, onErrorsChange, isEditing, isSaving, ref }: PolicyFormProps) {
  const dispatch = useAppDispatch();
  const candidates = useAppSelector(({ editCumViewPolicyState }) => editCumViewPolicyState.insuredMemberDetailsList);
  const errorCount = Object.values(errors).filter(Boolean).length;

  const change = (answer: QuestionChange) => {
    dispatch(savePolicyDetailsChange(policyChangeOf(answer, policy)));
    const key = answer.errorKeyName ?? answer.name;
    if (errors[key]) onErrorsChange({ ...errors, [key]: '' });
  };

  return (
    <FormScroll ref={ref} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <InsurerHeaderCard {...insurerOf(policy)} isLarge />
      <Fields isSaving={isSaving} style={styles.form}>
        {errorCount > 0 && (
          <TextComponent variant="DMSansSemiBold12" role="alert" style={styles.errors}>
            {`Total Errors : ${errorCount} ${errorCount === 1 ? 'error' : 'errors'}`}
          </TextComponent>
        )}
        <InsuredMemberSection
          candidates={candidates}
          insured={policy.insuredDetails ?? []}
          maximum={categories[Number(policy.categoryId)]?.valids.maxInsuredMemberAllowed ?? 1}
          canEdit={isEditing}
          onSave={(insuredDetails) => dispatch(savePolicyDetailsChange({ data: { insuredDetails } }))}
        />
        <QuestionRenderer
          questions={questions}
          errors={errors}
          disableAll={!isEditing}
          onChange={change}
          onAddRemovePress={(type, index) => dispatch(addRemovePressAction({ type, index }))}
        />
      </Fields>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 24 },
  form: { gap: 16 },
  errors: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    color: '#A3200D',
    backgroundColor: '#FDE9E5',
    overflow: 'hidden',
  },
});
