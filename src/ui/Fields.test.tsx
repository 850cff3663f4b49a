import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button, Keyboard } from 'react-native';
import { Fields } from './Fields';

test('on a phone no tap, reader or open keyboard changes what is being saved', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const press = jest.fn();
  const form = (isSaving: boolean) => (
    <Fields isSaving={isSaving}>
      <Button title="Remove" onPress={press} />
    </Fields>
  );
  const { rerender } = render(form(false));
  fireEvent.press(screen.getByText('Remove'));
  expect([press.mock.calls.length, dismiss.mock.calls.length]).toEqual([1, 0]);

  rerender(form(true));
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Remove', { includeHiddenElements: false })).toBeNull();
  fireEvent.press(screen.getByText('Remove', { includeHiddenElements: true }));
  expect(press).toHaveBeenCalledTimes(1);
});
