import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { Stagger } from './Stagger';

test('each child starts after the one before, and an empty place keeps its turn', () => {
  jest.useFakeTimers();
  const arrive = jest.fn();
  const arrivedAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return arrive.mock.calls.length;
  };
  render(
    <Stagger onEnterFinished={arrive}>
      <View />
      {null}
      <View />
    </Stagger>,
  );
  // Here an animation is over as soon as it starts: at 150 ms, and for the third place at 450 ms.
  expect([arrivedAfter(140), arrivedAfter(40), arrivedAfter(260), arrivedAfter(40)]).toEqual([0, 1, 1, 2]);
  jest.useRealTimers();
});

test('a child that is gone stays until it has moved out, in its place', () => {
  jest.useFakeTimers();
  const leave = jest.fn();
  const draw = (names: string[]) => (
    <Stagger onExitFinished={leave}>
      {names.map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </Stagger>
  );
  const { rerender } = render(draw(['Asha', 'Kabir', 'Meera']));
  const shown = () => screen.queryAllByText(/./, { includeHiddenElements: true }).map(({ children }) => children[0]);
  rerender(draw(['Asha', 'Meera']));
  expect(shown()).toEqual(['Asha', 'Kabir', 'Meera']);
  act(() => jest.advanceTimersByTime(2000));
  expect([shown(), leave.mock.calls.length]).toEqual([['Asha', 'Meera'], 1]);
  jest.useRealTimers();
});
