import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, type HostInstance, Platform, TextInput } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { TextInputComponentNew } from '@/forms/TextInputComponentNew';
import { goToAnswer } from '@/platform/goTo';
import { keepPlace, phoneState, placeToReturn } from '@/platform/reader';
import { readFromTop } from '@/platform/readFromTop';
import { OverlayHost } from '@/ui/Overlay';
import { SheetLayer } from '@/ui/SheetLayer';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { Toasts } from './Toasts';

jest.unmock('@/platform/readFromTop');
jest.useFakeTimers();
const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
const sent = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
const texts = () => said.mock.calls.map(([text]) => text);
beforeEach(() => jest.clearAllMocks());

test('an error is said when it appears and again after it has changed, and so is every toast', () => {
  const message = (count: number) => (
    <TextComponent role="alert">
      Select {count} <TextComponent>people</TextComponent>
    </TextComponent>
  );
  render(message(2));
  expect(texts()).toEqual(['Select 2 people']);
  for (const count of [2, 3, 4, 5]) screen.rerender(message(count));
  jest.runAllTimers();
  render(<TextComponent>Not urgent</TextComponent>);
  expect(texts()).toEqual(['Select 2 people', 'Select 5 people']);

  render(<Toasts />);
  act(() => appNotification('error', 'Something went wrong', 'Please try again'));
  expect(texts().at(-1)).toBe('Something went wrong Please try again');
});

test('on iOS a new step is said once it no longer changes', () => {
  const os = jest.replaceProperty(Platform, 'OS', 'ios');
  const age = (years: number) => <TextComponent aria-live="polite">{years}</TextComponent>;
  render(age(30));
  for (const years of [31, 32]) screen.rerender(age(years));
  jest.runAllTimers();
  expect(texts()).toEqual(['32']);
  os.restore();
});

test('a phone’s screen reader says what is chosen, the current step, and what is wrong', () => {
  render(
    <>
      <Touchable aria-label="9 AM" aria-pressed={true} />
      <Touchable aria-label="10 AM" aria-pressed={false} />
      <TextComponent aria-current="step">Health</TextComponent>
      <Touchable role="tab" aria-label="Motor" aria-selected />
      <TextInput aria-label="PIN code" {...phoneState({ 'aria-invalid': true })} />
    </>,
  );
  expect(screen.getByRole('button', { selected: true })).toHaveProp('accessibilityLabel', '9 AM');
  expect(screen.getByRole('button', { selected: false })).toHaveProp('accessibilityLabel', '10 AM');
  expect(screen.getByText('Health')).toBeSelected();
  expect(screen.getByRole('tab')).toBeSelected();
  expect(screen.getByHintText('Invalid entry')).toBe(screen.getByLabelText('PIN code'));

  render(<TextInputComponentNew fieldName="Policy number" hasError message="Five characters at least" />);
  expect(screen.getByHintText('Five characters at least')).toBe(screen.getByLabelText('Policy number'));
});

describe('the reader', () => {
  const element = (nodeName: string, ...children: object[]) => {
    const made = {
      nodeName,
      children,
      textContent: nodeName === 'RN:Paragraph' && 'Title',
      isConnected: true,
      contains: (other: object): boolean =>
        other === made || children.some((child) => (child as typeof made).contains(other)),
    };
    return made as unknown as HostInstance & { isConnected: boolean };
  };
  const goneTo = () => {
    sent.mockClear();
    act(() => void jest.runOnlyPendingTimers());
    return sent.mock.calls.map(([place]) => place);
  };
  /** Shows the sheets of these names. A new sheet was opened by the control that was pressed last. */
  const show = (...names: string[]) => (
    <>
      {names.map((name) => (
        <SheetLayer key={name}>{null}</SheetLayer>
      ))}
      <OverlayHost />
    </>
  );

  test('goes to the first text of a sheet, past empty ones', () => {
    const title = element('RN:Paragraph');
    const empty = Object.assign(element('RN:Paragraph'), { textContent: '' });
    readFromTop(element('RN:View', element('RN:View', empty), element('RN:View', title), element('RN:Paragraph')));
    expect(goneTo()).toEqual([title]);
  });

  test('comes back to the control that opened a sheet, or the menu before it', () => {
    const [button, row] = [element('RN:View'), element('RN:View')];
    render(show());
    keepPlace(button);
    screen.rerender(show('menu'));
    keepPlace(row);
    row.isConnected = false;
    screen.rerender(show('question'));
    screen.rerender(show());
    expect(goneTo()).toEqual([button]);
  });

  test('forgets the opener of a sheet that closes before a sheet that it has opened', () => {
    const [first, row, second] = [element('RN:View'), element('RN:View'), element('RN:View')];
    render(show());
    keepPlace(first);
    screen.rerender(show('menu'));
    keepPlace(row);
    screen.rerender(show('menu', 'question'));
    row.isConnected = false;
    screen.rerender(show('question'));
    screen.rerender(show());
    expect(goneTo()).toEqual([first]);

    keepPlace(second);
    screen.rerender(show('menu'));
    second.isConnected = false;
    screen.rerender(show());
    expect(goneTo()).toEqual([]);
  });

  test('goes on at the field whose sheet has closed, not at the top of the form', () => {
    const field = element('RN:View');
    const form = element('RN:View', element('RN:Paragraph'), field);
    keepPlace(field);
    placeToReturn()();
    readFromTop(form);
    expect(goneTo()).toEqual([field]);
    readFromTop(form);
    expect(goneTo()).toEqual([form.children[0]]);
  });

  test('goes into the field of a question, or to the control that answers it', () => {
    // `focus` does nothing if the field has the focus already, as after a press on a button.
    const field = Object.assign(element('RN:TextInput'), { focus: jest.fn() });
    goToAnswer(element('RN:View', element('RN:Paragraph'), element('RN:View', field)));
    expect(field.focus).toHaveBeenCalled();
    expect(sent).toHaveBeenLastCalledWith(field, 'focus');
    const label = element('RN:Paragraph');
    goToAnswer(element('RN:View', label));
    expect(sent).toHaveBeenLastCalledWith(label, 'focus');
  });
});
