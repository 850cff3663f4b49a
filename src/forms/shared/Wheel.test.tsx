import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { WHEEL_ROW, Wheel } from './Wheel';

function Days() {
  const [row, setRow] = useState(0);
  return <Wheel label="Day" length={31} textOf={(at) => String(at + 1)} row={row} onTurn={setRow} color="black" />;
}

test('a wheel stays where it was turned to, though the phone is too busy to draw that in time', async () => {
  jest.useFakeTimers();
  const moves = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(() => undefined);
  await render(<Days />);
  const { onScroll } = screen.UNSAFE_getByType(FlatList).props;
  await act(async () => {
    onScroll({ nativeEvent: { contentOffset: { y: 20 * WHEEL_ROW } } });
    // React draws nothing before this step ends.
    jest.advanceTimersByTime(150);
  });
  expect(screen.getByRole('slider')).toHaveProp('aria-valuetext', '21');
  expect(moves).not.toHaveBeenCalled();
});

test('a key goes on from where the last ones led, though the wheel has not reported that yet', async () => {
  jest.useFakeTimers();
  const moves = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(() => undefined);
  await render(<Days />);
  const press = () => fireEvent(screen.getByRole('slider'), 'keyDown', { key: 'ArrowDown', preventDefault: () => {} });
  for (let keys = 0; keys < 3; keys += 1) await press();
  await act(async () => jest.advanceTimersByTime(150));
  await press();
  expect(moves).toHaveBeenLastCalledWith({ offset: 4 * WHEEL_ROW, animated: false });
});
