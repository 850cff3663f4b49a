/*
 * Asks for one number through a text field and, where ranges are given, through a list of radio
 * rows as well. Both write the same answer, a string, through one callback, so a pick replaces
 * typed text. Whether the current answer is a range is worked out afresh on each render and not
 * stored.
 */
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import type { QuestionProps } from './answers';
import { City } from './City';
import { NumberField } from './NumberField';
import { OptionRow } from './OptionRow';
import { type NumberQuestion, numbers } from './steps';

interface AmountQuestionProps extends QuestionProps {
  question: NumberQuestion;
  /** To be picked in place of a typed amount. */
  ranges?: string[];
  /**
   * Goes on to the number field untouched, as does opensKeyboard, through the rest props.
   */
  error: string;
  opensKeyboard: boolean;
}

/** A number to be typed, or the range in which it lies. */
export function AmountQuestion({ question, ranges = [], answers, onAnswer, ...field }: AmountQuestionProps) {
  const value = answers[question];
  // With a range "5 - 10 L" on offer, that answer marks its row, while the field gets an empty
  // value and is locked. An answer of "700000" matches no range, so it shows in the field and no
  // row is marked.
  const isRange = ranges.includes(value);
  // Sends just this question's key, so the caller has to merge it into the other answers.
  const answer = (given: string) => onAnswer({ [question]: given });
  // The city appears once the pincode has its full number of digits. Its key is the pincode, so a
  // different one mounts a new City and no state carries over from the last.
  return (
    <View style={styles.question}>
      <NumberField {...field} question={question} value={isRange ? '' : value} isLocked={isRange} onChange={answer} />
      {question === 'pincode' && value.length === numbers.pincode.digits && <City key={value} pincode={value} />}
      {ranges.length > 0 && (
        <>
          <TextComponent variant="DMSansMedium14" style={styles.or}>
            OR
          </TextComponent>
          <View role="radiogroup" style={styles.ranges}>
            {ranges.map((range) => (
              <OptionRow key={range} label={range} isChosen={range === value} onPress={() => answer(range)} />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 12 },
  or: { textAlign: 'center', color: ink.muted },
  ranges: { gap: 8 },
});
