/*
 * Shows the form inputs side by side for comparison. Each family is one input with its sample
 * values; states turns these into a set of props per state, and Kept draws the input with them and
 * holds its value, so that it can be filled in. Inputs that don't take the common props follow in
 * Others, with state of their own.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GENDER_OPTIONS } from '@/common/constants';
import { AddElementComponent } from '@/forms/AddElementComponent';
import { CheckBox } from '@/forms/CheckBox';
import { DateInputComponent } from '@/forms/DateInputComponent';
import { MoneyInput } from '@/forms/MoneyInput';
import { NewDatePickerPolicy } from '@/forms/NewDatePickerPolicy';
import { NewPolicyDatePicker } from '@/forms/NewPolicyDatePicker';
import { NewPolicySelectInput } from '@/forms/NewPolicySelectInput';
import { NewPolicyTextInput } from '@/forms/NewPolicyTextInput';
import { OnBoardInput } from '@/forms/OnBoardInput';
import { SearchInput, SearchInputAlt } from '@/forms/SearchInput';
import { SelectBoxField } from '@/forms/SelectBoxField';
import { SelectInputComponent } from '@/forms/SelectInputComponent';
import { SelectInputComponentNew } from '@/forms/SelectInputComponentNew';
import type { InputProps } from '@/forms/shared/input';
import { TextInputComponent } from '@/forms/TextInputComponent';
import { TextInputComponentNew } from '@/forms/TextInputComponentNew';
import { VehicalNumberInput } from '@/forms/VehicalNumberInput';
import { COLORS } from '@/theme/theme';
import { user } from '@/ui/icons/line';
import { TextComponent } from '@/ui/TextComponent';

/**
 * Also used as a value, a label, an option and part of a message, so that overflow shows in each
 * of these places.
 */
const LONG = 'A name that is much longer than any box on a small phone could ever show in one line';
/**
 * Given to every family as its validations, whether it picks from options or not. LONG is an
 * option too, so a select can hold the value of the 'long texts' state.
 */
const choices = {
  option: [...GENDER_OPTIONS, { label: LONG, value: LONG }, { label: 'Other', value: 'Other' }],
};

// The newer fields have a caption besides their label; the others leave it out.
type Input = ComponentType<InputProps & { fieldName?: string; subLabel?: string; hasSearch?: boolean }>;

/**
 * One input and the values that suit it.
 */
interface Family {
  /**
   * The heading of the family and its React key, so it must be unique.
   */
  name: string;
  Input: Input;
  /**
   * Must be in the form that the input takes: a date as 05/03/2024, or an option's value for a
   * select.
   */
  filled: string;
  /**
   * For inputs that can't hold free text, such as dates. Left out, LONG is used.
   */
  long?: string;
}

/**
 * To show another input in all the states, add it here. VehicalNumberInput has the same number as
 * filled and as long, so its last state differs by the label and the message.
 */
const families: Family[] = [
  { name: 'TextInputComponent', Input: TextInputComponent, filled: 'Asha Rao' },
  { name: 'SelectInputComponent', Input: SelectInputComponent, filled: 'Female' },
  { name: 'DateInputComponent', Input: DateInputComponent, filled: '05/03/2024', long: '31/12/2024' },
  { name: 'NewPolicyTextInput', Input: NewPolicyTextInput, filled: 'Asha Rao' },
  { name: 'NewPolicySelectInput', Input: NewPolicySelectInput, filled: 'Female' },
  { name: 'NewDatePickerPolicy', Input: NewDatePickerPolicy, filled: '05/03/2024', long: '31/12/2024' },
  { name: 'TextInputComponentNew', Input: TextInputComponentNew, filled: 'Asha Rao' },
  { name: 'SelectInputComponentNew', Input: SelectInputComponentNew, filled: 'Female' },
  { name: 'NewPolicyDatePicker', Input: NewPolicyDatePicker, filled: '05/03/2024', long: '31/12/2024' },
  { name: 'SelectBoxField', Input: SelectBoxField, filled: 'Female' },
  { name: 'VehicalNumberInput', Input: VehicalNumberInput, filled: 'MH 02 AB 3933', long: 'MH 02 AB 3933' },
];

/**
 * The keys are the captions over the samples. The default for long applies when a family leaves it
 * out: TextInputComponent gets LONG as its value, DateInputComponent gets 31/12/2024. The label
 * and the message are long for both.
 */
const states = ({ filled, long = LONG }: Family): Record<string, InputProps> => ({
  'empty, focused by a tap': {},
  filled: { value: filled },
  wrong: { value: filled, hasError: true, message: 'Enter a valid name' },
  'read only': { value: filled, readonly: true },
  disabled: { value: filled, disabled: true },
  'long texts': { value: long, label: LONG, hasError: true, message: `${LONG} is required` },
});

/**
 * Holds the value for one input, which shows what it is given and reports changes. The fixed props
 * come after the spread and so win over a state's own; value must be among them, or the input
 * would stay at its first value.
 */
function Kept({ Input, ...props }: InputProps & { Input: Input }) {
  // The state's value counts at mount only; after that the input's own changes do. In the empty
  // state it begins as undefined.
  const [value, setValue] = useState(props.value);
  // Passed under three names, as the families differ in which caption they show. Of the states,
  // 'long texts' alone brings its own.
  const label = props.label ?? 'Full name';
  return (
    <Input
      {...props}
      name="sample"
      label={label}
      fieldName={label}
      subLabel={label}
      hasSearch
      value={value}
      validations={choices}
      onChange={(change) => setValue(change.value)}
    />
  );
}

/**
 * Each sample has its own Kept, so typing in one leaves the others as they are.
 */
export const Inputs = () => (
  <>
    {families.map((family) => (
      <View key={family.name} style={styles.family}>
        <TextComponent variant="DMSansBold16">{family.name}</TextComponent>
        {Object.entries(states(family)).map(([state, props]) => (
          <View key={state} style={styles.sample}>
            <TextComponent variant="DMSansMedium10" style={styles.state}>
              {state}
            </TextComponent>
            <View style={styles.row}>
              <Kept Input={family.Input} {...props} />
            </View>
          </View>
        ))}
      </View>
    ))}
    <Others />
  </>
);

/**
 * The inputs with props of their own. SearchInput reports an object with a value, while
 * OnBoardInput hands over the bare text, so its setter is passed directly.
 */
function Others() {
  // Shared by four fields, the two searches and the two OnBoardInputs: what is typed in one
  // appears in the others.
  const [text, setText] = useState('');
  // Kept as text, not as a number, like the values of the other fields.
  const [amount, setAmount] = useState('100945');
  const [agrees, setAgrees] = useState(false);
  return (
    <View style={styles.family}>
      <TextComponent variant="DMSansBold16">
        SearchInput, SearchInputAlt, OnBoardInput: isBlackTheme, AddElementComponent, CheckBox, MoneyInput
      </TextComponent>
      <SearchInput value={text} placeholder="Search Insurer" onChange={({ value }) => setText(value)} />
      <SearchInputAlt value={text} placeholder="Search" onChange={({ value }) => setText(value)} />
      <SearchInput value={LONG} placeholder="Disabled" disabled />
      <OnBoardInput value={text} placeHolderName="Full legal name" inputTypeIcon={user()} onChangeText={setText} />
      <OnBoardInput
        value={text}
        placeHolderName=""
        inputTypeIcon={user()}
        isBlackTheme={false}
        subLabel="Full legal name"
        onChangeText={setText}
      />
      <AddElementComponent />
      <AddElementComponent addPressType="ADD_INSURED_MEMBER" disabled />
      <CheckBox value={agrees} label="I agree" onChange={({ value }) => setAgrees(value)} />
      <CheckBox value label={LONG} />
      <View style={styles.dark}>
        <MoneyInput value={amount} validations={{ maxLength: 8 }} onChange={({ value }) => setAmount(value)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  family: { gap: 12, marginBottom: 32 },
  sample: { gap: 4 },
  state: { color: COLORS.textGreyFour },
  row: { flexDirection: 'column' },
  dark: { padding: 16, borderRadius: 16, backgroundColor: '#010918' },
});
