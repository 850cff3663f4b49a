import { render, screen } from '@testing-library/react-native';
import { ProgressBar } from './ProgressBar';

test('only a cover that is known to be none reads "0%"', () => {
  const { rerender } = render(<ProgressBar percentage={null} />);
  expect(screen.queryByText(/%|covered/)).toBeNull();
  rerender(<ProgressBar percentage={0} />);
  expect(screen.getByText('0%')).toBeTruthy();
});
