/*
 * Lays out the questions of a form and picks the input for each by its `type`. `Item` puts the
 * title, the message and an open follow-up around an `Answer`, which looks up the value and the
 * error by `fieldName` and passes them to the matching input. Changes go up through one
 * `onChange`, and `Item` steps in between to empty a follow-up when its switch is turned off. No
 * answers are kept here.
 */
import { StyleSheet, View } from 'react-native';
import { MessageText, WithMessage } from '@/forms/shared/WithMessage';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { ChoiceAnswer } from './ChoiceAnswer';
import type { Answers } from './checks';
import { DateAnswer } from './DateAnswer';
import { type Counts, FamilyAnswer } from './FamilyAnswer';
import type { InputProps, Question } from './input';
import { SelectAnswer } from './SelectAnswer';
import { SwitchAnswer } from './SwitchAnswer';
import { TextAnswer } from './TextAnswer';

interface QuestionsProps extends Pick<InputProps, 'onChange'> {
  questions: Question[];
  answers: Answers;
  /**
   * By `fieldName`. An empty text counts as no error, which is how `useLeadForm` clears one.
   */
  errors: Record<string, string>;
  /** A line below an answer that explains it, such as the place of a pin code. */
  hints?: Record<string, string>;
  maxChildren?: number;
}

/** The questions of a form, one below the other. */
export const Questions = ({ questions, ...form }: QuestionsProps) => (
  <View style={styles.questions}>
    {questions.map((question) => (
      <Item key={question.fieldName} question={question} {...form} />
    ))}
  </View>
);

function Item({ question, ...form }: Omit<QuestionsProps, 'questions'> & { question: Question }) {
  const { answers, errors, hints, onChange } = form;
  const { fieldName, name, type, subQuestion } = question;
  // A truthy answer opens the follow-up, the same rule as in `isComplete` and `findErrors`. They
  // have to agree, or the form could wait for an answer that has no input on the page.
  const isFollowed = !!subQuestion && !!answers[fieldName];
  const error = errors[fieldName];
  // An error takes the place of the hint, which comes back once the error is cleared.
  const message = error || hints?.[fieldName];
  // While the follow-up is open, an error in either of the two marks the whole item.
  const hasError = !!error || (isFollowed && !!errors[subQuestion.fieldName]);

  // Only the question itself gets this function. The follow-up's input gets the plain `onChange`
  // from `form`.
  const change: typeof onChange = (answer) => {
    onChange(answer);
    // The follow-up leaves first, then its answer.
    if (type === 'boolean' && isFollowed && answer.value === false) {
      // Without this, the old answer would stay among the answers and show again when the switch
      // is turned back on.
      setTimeout(() => onChange({ name: subQuestion.fieldName, value: '' }), 100);
    }
  };

  return (
    <WithMessage hasError={hasError} message={isFollowed ? undefined : message} style={styles.item}>
      {type !== 'boolean' && (
        <TextComponent variant="DMSansMedium12" style={styles.label}>
          {name}
        </TextComponent>
      )}
      <Answer {...form} field={question} onChange={change} />
      {isFollowed ? (
        <View style={styles.followUp}>
          <Answer {...form} field={subQuestion} />
        </View>
      ) : (
        !!message && (
          <MessageText
            variant="PoppinSemiBold10"
            role={error ? 'alert' : 'status'}
            style={error ? styles.error : styles.hint}
          >
            {message}
          </MessageText>
        )
      )}
    </WithMessage>
  );
}

function Answer({
  field,
  answers,
  errors,
  maxChildren,
  onChange,
}: Omit<QuestionsProps, 'questions' | 'hints'> & { field: Question }) {
  const { fieldName, name, type } = field;
  // For a question named 'City', the placeholder is 'Enter City' for a text and 'Select City' for
  // other types.
  const props: InputProps = {
    field,
    value: answers[fieldName],
    hasError: !!errors[fieldName],
    placeholder: `${type === 'text' ? 'Enter' : 'Select'} ${name}`,
    onChange,
  };
  if (type === 'text') return <TextAnswer {...props} />;
  if (type === 'dropdown') return <SelectAnswer {...props} />;
  if (type === 'date') return <DateAnswer {...props} />;
  if (type === 'multi_select') return <ChoiceAnswer {...props} />;
  if (type === 'familyMemberCount') {
    // The question's own answer holds just the total, so the counts have to come from
    // `relationCount`.
    return <FamilyAnswer {...props} given={answers.relationCount as Counts | undefined} maxChildren={maxChildren} />;
  }
  if (type === 'boolean') return <SwitchAnswer {...props} />;
  // A question of another type shows its title without an input.
  return null;
}

const styles = StyleSheet.create({
  questions: { width: '100%', gap: 24 },
  item: { gap: 6 },
  followUp: { marginTop: 12 },
  label: { color: 'rgba(7, 12, 26, 1)' },
  error: { color: '#E72445' },
  hint: { color: ink.muted },
});
