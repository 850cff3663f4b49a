import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkAllFieldsNotBlank, checkFieldsError } from '@/common/rules/validation';
import { InputRenderer, type QuestionChange } from '@/forms/InputRenderer';
import { useStepQuestions } from '@/forms/usePolicyQuestions';
import { action, fetchFamilyData, store, useAppSelector } from '@/store';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { TextComponent } from '@/ui/TextComponent';

const { initiatePolicyDetail, savePolicyDetailsChange, stateChange } = action.addPolicyAction;

const policies = {
  Health: { categoryId: 2, subCategoryId: 9, insurerId: 103 },
  Life: { categoryId: 1, subCategoryId: 1, insurerId: 101 },
  Motor: { categoryId: 3, subCategoryId: 11, insurerId: 104 },
  Travel: { categoryId: 4, subCategoryId: 15, insurerId: 104 },
};
type Kind = keyof typeof policies;

/** The first questions of a policy that is entered by hand, kept where the manual entry keeps them. */
export function PolicyForm() {
  const [kind, setKind] = useState<Kind>();
  const [errors, setErrors] = useState<Record<string, string>>();
  const familyMemberId = useAppSelector(({ addPolicyState }) => addPolicyState.familyMemberId);
  const questions = useStepQuestions();

  const open = (opened: Kind) => {
    store.dispatch(fetchFamilyData());
    store.dispatch(stateChange({ step: 2, familyMemberId: undefined }));
    store.dispatch(initiatePolicyDetail({ ...policies[opened], subCategory: opened }));
    setErrors(undefined);
    setKind(opened);
  };
  const save = ({ name, value, nestedObject, nestedArray, arrayItemIndex, errorKeyName }: QuestionChange) => {
    const place = { block: nestedObject, arrayBlock: nestedArray, arrayItemIndex };
    store.dispatch(savePolicyDetailsChange({ data: { [name]: value }, ...place }));
    const key = errorKeyName ?? name;
    if (errors?.[key]) setErrors({ ...errors, [key]: '' });
  };

  return (
    <View style={styles.form}>
      <View style={styles.kinds}>
        {(Object.keys(policies) as Kind[]).map((each) => (
          <ThemeButton
            key={each}
            title={each}
            size="m"
            variant={each === kind ? 'black' : 'gray'}
            onPress={() => open(each)}
          />
        ))}
      </View>
      {kind &&
        questions
          .filter(({ noDisplay }) => !noDisplay)
          .map((question) => {
            const message = errors?.[question.errorKeyName ?? question.name];
            return (
              <InputRenderer
                key={`${kind} ${question.name}`}
                question={question}
                newPolicyStyle
                familyMemberId={familyMemberId}
                inputState={{ hasError: !!message, message }}
                onChange={save}
              />
            );
          })}
      {kind && (
        <ThemeButton
          title="Check"
          disabled={!checkAllFieldsNotBlank(questions.map(({ value }) => value))}
          onPress={() => setErrors(checkFieldsError(questions))}
        />
      )}
      {errors && Object.values(errors).every((message) => !message) && (
        <TextComponent variant="DMSansMedium14">Every answer is fine</TextComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  kinds: { flexDirection: 'row', gap: 8 },
});
