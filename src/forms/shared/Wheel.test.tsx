import { act, render, screen } from '@testing-library/react-native';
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
    // Nothing is drawn before the end of this step.
    jest.advanceTimersByTime(150);
  });
  expect(screen.getByRole('slider')).toHaveProp('aria-valuetext', '21');
  expect(moves).not.toHaveBeenCalled();
});
