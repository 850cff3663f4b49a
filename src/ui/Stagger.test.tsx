import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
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
