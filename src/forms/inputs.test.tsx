import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { pressBack } from '@/navigation/back';
import { action, StoreProvider, store } from '@/store';
import { OverlayHost } from '@/ui/Overlay';
import { InputRenderer, type QuestionChange } from './InputRenderer';
import { MoneyInput } from './MoneyInput';
import { PolicyHolderSelector } from './PolicyHolderSelector';
import { copyQuestion, type QuestionKey } from './questions/dictionary';
import type { PolicyQuestion } from './questions/question';

const changes: QuestionChange[] = [];
const values = () => changes.map(({ value }) => value);
let setValue: (value?: string) => void;

beforeEach(() => {
  changes.length = 0;
});

/** A form of one question, which keeps what is reported. */
function Form({ question, newPolicyStyle }: { question: PolicyQuestion; newPolicyStyle: boolean }) {
  const [value, keep] = useState(question.value);
  setValue = keep;
  const save = (change: QuestionChange) => {
    changes.push(change);
    keep(change.value);
  };
  return (
    <>
      <InputRenderer
        question={{ ...question, value }}
        newPolicyStyle={newPolicyStyle}
        inputState={{}}
        onChange={save}
      />
      <OverlayHost />
    </>
  );
}

const draw = (key: QuestionKey, given: Partial<PolicyQuestion> = {}, newPolicyStyle = true) =>
  render(<Form question={copyQuestion(key, given)} newPolicyStyle={newPolicyStyle} />);

describe.each([true, false])('an amount, in the new style: %s', (newPolicyStyle) => {
  test('is grouped at rest only, and only edits are reported', () => {
    draw('premium', { value: '100000.5' }, newPolicyStyle);
    const box = screen.getByLabelText(/Premium/);
    expect(box).toHaveProp('value', '1,00,000.5');
    // Some phones report the grouping like an edit.
    fireEvent.changeText(box, '1,00,000.5');
    expect(values()).toEqual([]);

    fireEvent(box, 'focus');
    expect(box).toHaveProp('value', '100000.5');
    fireEvent.changeText(box, '12a');
    expect(values()).toEqual(['12']);
    expect(box).toHaveProp('value', '12');
  });
});

test('a change says where its value belongs', () => {
  draw('nomineeName', { arrayItemIndex: 1, errorKeyName: 'nomineeDetails.name1' });
  const box = screen.getByLabelText('Nominee Name');
  fireEvent(box, 'focus');
  fireEvent.changeText(box, 'Asha 1');
  expect(changes).toEqual([
    {
      name: 'name',
      value: 'Asha ',
      nestedArray: 'nomineeDetails',
      arrayItemIndex: 1,
      errorKeyName: 'nomineeDetails.name1',
      nestedObject: undefined,
    },
  ]);
});

test.each([true, false])('a plan that the list lacks is typed, in the new style: %s', async (newPolicyStyle) => {
  const asyncCall = jest.fn(async () => Promise.reject(new Error('offline')));
  draw('planName', { asyncCall }, newPolicyStyle);
  await waitFor(() => expect(asyncCall).toHaveBeenCalledTimes(1));
  fireEvent.press(screen.getByRole('button', { name: /plan name/i }));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Retry' })));
  expect(asyncCall).toHaveBeenCalledTimes(2);
  fireEvent.changeText(screen.getByLabelText('Search or add a new option'), 'My Plan');
  fireEvent.press(screen.getByLabelText('Add "My Plan"'));
  expect(values()).toEqual(['My Plan']);
  expect(screen.queryByLabelText('Search or add a new option')).toBeNull();
  expect(screen.getByText('My Plan')).toBeTruthy();
});

test('the plans of a new insurer are loaded once those of the last one have come', async () => {
  const loads: (() => void)[] = [];
  const asyncCall = jest.fn(() => new Promise<void>((resolve) => loads.push(resolve)));
  const plans = (insurer: number) => (
    <InputRenderer
      question={copyQuestion('planName', { asyncCall, asyncDepedent: insurer })}
      newPolicyStyle
      inputState={{}}
    />
  );
  const { rerender } = render(plans(1));
  rerender(plans(2));
  expect(loads).toHaveLength(1);
  await act(async () => loads[0]!());
  expect(loads).toHaveLength(2);
  await act(async () => loads[1]!());
  expect(loads).toHaveLength(2);
});

test('a form whose plans gave way to those of another form loads its own again', async () => {
  const own = jest.fn(async () => undefined);
  const plan = (asyncCall: () => Promise<unknown>) => (
    <InputRenderer question={copyQuestion('planName', { asyncCall })} newPolicyStyle inputState={{}} />
  );
  render(
    <>
      {plan(own)}
      {plan(async () => undefined)}
    </>,
  );
  await waitFor(() => expect(own).toHaveBeenCalledTimes(1));
  await act(async () => fireEvent.press(screen.getAllByRole('button', { name: /plan name/i })[0]!));
  expect(own).toHaveBeenCalledTimes(2);
});

test('a chip that a look-up fills in replaces a typed term', () => {
  const option = ['1 Year', '3 Years', 'Other'].map((label) => ({ label, value: label }));
  draw('policyNewTermMotor', { validations: { option } });
  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  fireEvent(screen.getByPlaceholderText('Policy term'), 'focus');
  fireEvent.changeText(screen.getByPlaceholderText('Policy term'), '12 x');
  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  expect(values()).toEqual(['Other', '12']);

  act(() => setValue('3 Years'));
  expect(screen.queryByPlaceholderText('Policy term')).toBeNull();
  expect(screen.getByRole('radio', { name: '3 Years' })).toBeChecked();
  expect(values()).toEqual(['Other', '12']);

  act(() => setValue('25'));
  const box = screen.getByPlaceholderText('Policy term');
  expect(box).toHaveProp('value', '25');
  fireEvent(box, 'focus');
  fireEvent.changeText(box, '');
  expect(screen.getByPlaceholderText('Policy term')).toHaveProp('value', '');
});

test('a list closes the keyboard, which would cover it on an iPhone', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  draw('nomineeRelation');
  expect(dismiss).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: /Relationship/ }));
  expect(screen.getByRole('radio', { name: 'Spouse' })).toBeTruthy();
  expect(dismiss).toHaveBeenCalled();
});

test('the phone closes the date wheels with its back button', () => {
  draw('startDateNew');
  fireEvent.press(screen.getByRole('button', { name: /^Policy start date/ }));
  expect(screen.getByRole('button', { name: 'Continue' })).toBeTruthy();
  act(() => void pressBack());
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
});

test('a form that begins anew holds neither the picked date nor the typed term', () => {
  draw('startDateNew');
  fireEvent.press(screen.getByRole('button', { name: /^Policy start date/ }));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(screen.getByText('01/01/2024')).toBeTruthy();
  act(() => setValue(undefined));
  expect(screen.queryByText('01/01/2024')).toBeNull();

  draw('policyNewTermMotor', { value: '12' });
  act(() => setValue(undefined));
  expect(screen.queryByPlaceholderText('Policy term')).toBeNull();
});

test('a form opens with the term that was typed into it', () => {
  const option = ['1 Year', 'Other'].map((label) => ({ label, value: label }));
  draw('policyNewTermMotor', { value: '12', validations: { option } });
  expect(screen.getByPlaceholderText('Policy term')).toHaveProp('value', '12');
});

test('a typed money amount is reported once it says something new', () => {
  const onChange = jest.fn();
  render(<MoneyInput name="income" value="12" onChange={onChange} />);
  const box = screen.getByLabelText('Amount');
  fireEvent(box, 'focus');
  for (const text of ['12a', '12.', '012']) fireEvent.changeText(box, text);
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.changeText(box, '');
  expect(onChange).toHaveBeenCalledWith({ name: 'income', value: '' });
});

test('the policy moves to a member who stays insured', () => {
  const { stateChange } = action.authAction;
  store.dispatch(stateChange({ userDetails: { fullName: 'Asha Rao' } }));
  const setParams = jest.fn();
  const selector = (familyMemberId?: number) => (
    <StoreProvider>
      <NavigationContext.Provider value={{ setParams } as never}>
        <PolicyHolderSelector multiSelect familyMemberId={familyMemberId} />
      </NavigationContext.Provider>
    </StoreProvider>
  );
  const state = () => store.getState().addPolicyState;
  render(selector());
  expect(state().policyDetails.insuredDetails).toMatchObject([{ name: 'Asha Rao', isPrimaryInsured: true }]);
  expect(setParams).not.toHaveBeenCalled();

  const ravi = { fkFamilyMemberId: 7, name: 'Ravi', dob: '01/01/1980' };
  const insuredDetails = [...(state().policyDetails.insuredDetails ?? []), ravi];
  act(() => void store.dispatch(action.addPolicyAction.savePolicyDetailsChange({ data: { insuredDetails } })));
  fireEvent.press(screen.getByRole('checkbox', { name: /Asha/ }));
  expect(state().policyDetails.insuredDetails).toEqual([{ ...ravi, isPrimaryInsured: true }]);
  expect(state().familyMemberId).toBe(7);
  expect(setParams).toHaveBeenCalledWith({ familyMemberId: 7 });
});
