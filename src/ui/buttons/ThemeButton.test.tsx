import { fireEvent, render, screen } from '@testing-library/react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { ThemeButton, type ThemeButtonProps } from './ThemeButton';

const button = () => screen.getByRole('button', { name: 'Pay' });
const fill = () => screen.UNSAFE_getByType(LinearGradient).props.colors;

test.each<[string, ThemeButtonProps, string[]]>([
  ['normal', {}, ['#1E56FF', '#1E56FF']],
  ['disabled', { disabled: true }, ['#B7C9FF', '#B7C9FF']],
  ['loading, even if disabled', { disabled: true, loading: true }, ['#4161FF', '#002BFF']],
  ['inactive looks normal', { inactive: true }, ['#1E56FF', '#1E56FF']],
])('%s', (_, props, colors) => {
  const onPress = jest.fn();
  render(<ThemeButton title="Pay" onPress={onPress} {...props} />);
  expect(fill()).toEqual(colors);
  expect(screen.queryByText('Pay') === null).toBe(props.loading === true);
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(Object.keys(props).length ? 0 : 1);
});

test('shows that it is held', () => {
  render(<ThemeButton title="Pay" />);
  fireEvent(button(), 'pressIn');
  expect(fill()).toEqual(['#072B98', '#072B98']);
  fireEvent(button(), 'pressOut');
  expect(fill()).toEqual(['#1E56FF', '#1E56FF']);
});

test('an override decides the border only when it says something about it', () => {
  const singleColor = { text: '#000', back: ['#FFF', '#FFF'], border: '#123456' } as const;
  const border = (hasBorder?: boolean) => {
    render(<ThemeButton title="Pay" variant="outline" buttonColorOverride={{ singleColor, hasBorder }} />);
    return StyleSheet.flatten(screen.UNSAFE_getByType(LinearGradient).parent?.props.style).borderColor;
  };
  expect(border()).toBe('#123456');
  expect(border(false)).toBeUndefined();
});
