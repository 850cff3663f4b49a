import { View } from 'react-native';
import { questionMapper } from '@/common/rules/validation';
import { InputRenderer, type QuestionChange } from '@/forms/InputRenderer';
import { useViewQuestions } from '@/forms/usePolicyQuestions';
import { action, store } from '@/store';

const FIELDS = 20;

const save = ({ name, value, nestedObject, nestedArray, arrayItemIndex }: QuestionChange) => {
  const place = { block: nestedObject, arrayBlock: nestedArray, arrayItemIndex };
  store.dispatch(action.editCumViewPolicyAction.savePolicyDetailsChange({ data: { [name]: value }, ...place }));
};

/** The first fields of a stored policy that is edited: the benchmark types into one of them. */
export function TwentyFields() {
  const questions = questionMapper(useViewQuestions('normal', 'edit')).slice(0, FIELDS);
  return (
    <View style={{ gap: 12 }}>
      {questions.map((question) => (
        <InputRenderer key={question.label} question={question} inputState={{}} onChange={save} />
      ))}
    </View>
  );
}
