import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CardStrip } from './CardStrip';

test('of a hundred cards only those in sight are drawn at first, and the end is there', () => {
  const items = Array.from({ length: 100 }, (_, id) => ({ id }));
  render(
    <CardStrip items={items} idOf={({ id }) => id} cardWidth={300} end={<Text>Add one</Text>}>
      {({ id }) => <Text>{`Card ${id}`}</Text>}
    </CardStrip>,
  );
  expect(screen.getAllByText(/^Card/).length).toBeLessThan(5);
  expect(screen.getByText('Add one')).toBeTruthy();
});
