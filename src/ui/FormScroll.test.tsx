import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, ScrollView, TextInput } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';
import { FormScroll } from './FormScroll';
import { placeOf } from './placeOf';

jest.mock('./placeOf');

const openKeyboard = () => act(async () => DeviceEventEmitter.emit('keyboardDidShow', {}));

test('a field that the risen buttons would cover scrolls into sight, with its label', async () => {
  render(
    <AboveKeyboard>
      <FormScroll>
        <TextInput />
      </FormScroll>
    </AboveKeyboard>,
  );
  const form = screen.UNSAFE_getByType(ScrollView).instance;
  const field = screen.UNSAFE_getByType(TextInput).instance;
  form.contains = (other: unknown) => other === field;
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field);
  // The form has been scrolled by 100 points.
  const [start, place] = [100, { x: 0, y: 200, width: 300, height: 200 }];
  let y = 250;
  jest.mocked(placeOf).mockImplementation(async (view) => {
    if (view === field) return { ...place, y, height: 50 };
    return view === form ? place : { ...place, y: start, height: 0 };
  });
  await openKeyboard();
  expect(form.scrollTo).not.toHaveBeenCalled();
  y = 420;
  await openKeyboard();
  expect(form.scrollTo).toHaveBeenCalledWith({ y: y - start - 48, animated: true });
});
