import { fireEvent, render, screen } from '@testing-library/react-native';
import { CodeBoxes } from './CodeBoxes';

test('a pasted code may hold a space, and a seventh digit changes nothing', () => {
  const onChange = jest.fn();
  const show = (code: string, isInvalid = false) => <CodeBoxes code={code} onChange={onChange} isInvalid={isInvalid} />;
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('6 digit code'), text);
  render(show(''));
  type('123 457');
  expect(onChange).toHaveBeenCalledWith('123457');
  screen.rerender(show('123457'));
  type('1234578');
  expect(onChange).toHaveBeenCalledTimes(1);
  // After a refusal the same code may be sent again.
  screen.rerender(show('123457', true));
  type('123457');
  expect(onChange).toHaveBeenCalledTimes(2);
  // One digit may be corrected. The next one begins a new code.
  type('12345');
  expect(onChange).toHaveBeenLastCalledWith('12345');
  type('1234578');
  expect(onChange).toHaveBeenLastCalledWith('8');
});
