/*
 * Draws the offered choices as chips and turns a tap into the new answer. The stored value is
 * split into a list on each render, `next` works out the answer that follows from the tapped chip,
 * and `onChange` carries it up. Nothing is kept here, so a chip looks pressed only once the parent
 * passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import type { HotLeadFieldOption } from '@/api/types/leads';
import { isBlank } from '@/common/rules/field';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { InputProps } from './input';

type Value = HotLeadFieldOption['value'];

/** Several choices are stored as one text, with commas between them. */
const chosenOf = (value: unknown): Value[] => {
  // A blank answer has to end here, because splitting an empty text would give one empty choice
  // instead of none.
  if (isBlank(value)) return [];
  // A boolean stays a boolean, since `includes` compares strictly and 'true' would not match an
  // offered true.
  return typeof value === 'boolean' ? [value] : String(value).split(',');
};

/** One choice of a few, or as many as the user likes. */
export function ChoiceAnswer({ field, value, onChange }: Pick<InputProps, 'field' | 'value' | 'onChange'>) {
  const { fieldName, name, multiAllowed, readonly } = field;
  const options = field.option ?? [];
  const chosen = chosenOf(value);

  const next = (tapped: Value) => {
    // A boolean choice replaces the answer, even when it is tapped again, and never joins a list.
    if (typeof tapped === 'boolean') return tapped;
    const isChosen = chosen.includes(tapped);
    // In a single choice, a second tap on the chosen chip clears the answer.
    if (!multiAllowed) return isChosen ? '' : tapped;
    // An answer that the server no longer offers has no chip, so the user couldn't take it away.
    const kept = chosen.filter((each) => each !== tapped && options.some((offered) => offered.value === each));
    // A new choice goes to the end, so the order is that of the taps: with 'x,y' stored, a tap on
    // z gives 'x,y,z' and a tap on x gives 'y'.
    return [...kept, ...(isChosen ? [] : [tapped])].join(',');
  };

  return (
    <View role="group" aria-label={name} style={styles.chips}>
      {options.map(({ value: offered, label }) => {
        const isChosen = chosen.includes(offered);
        return (
          <Touchable
            key={String(offered)}
            aria-pressed={isChosen}
            disabled={readonly}
            hitSlop={4}
            onPress={() => onChange({ name: fieldName, value: next(offered) })}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <TextComponent variant="DMSansSemiBold12" style={isChosen ? styles.chosenText : styles.text}>
              {label}
            </TextComponent>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#E4E9F2',
    borderRadius: 18,
    backgroundColor: '#FFF',
  },
  chosen: { borderColor: ink.brand },
  text: { color: ink.text },
  chosenText: { color: ink.brand },
});
