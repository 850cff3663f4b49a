import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { Boundary } from '@/ui/Boundary';
import { feature } from './feature';

const Garage = () => <Text>The garage</Text>;

test('a screen whose file does not come says so and leaves it at that; "Retry" asks again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const load = jest.fn().mockResolvedValue({ MotorHome: Garage });
  load.mockRejectedValueOnce(new Error('offline'));
  const MotorHome = feature(load).screen('MotorHome', () => null);
  render(
    <Boundary>
      <Suspense fallback={null}>
        <MotorHome />
      </Suspense>
    </Boundary>,
  );
  await act(async () => undefined);
  expect(load).toHaveBeenCalledTimes(1);
  await act(async () => fireEvent.press(screen.getByText('Retry')));
  expect(screen.getByText('The garage')).toBeTruthy();
});

test('screens that open at the same time wait for one import', async () => {
  const load = jest.fn(async () => ({ MotorHome: Garage }));
  const garage = feature(load);
  const MotorHome = garage.screen('MotorHome', () => null);
  render(<MotorHome />);
  await act(garage.fetch);
  expect(load).toHaveBeenCalledTimes(1);
  expect(screen.getByText('The garage')).toBeTruthy();
});
