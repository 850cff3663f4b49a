import { act, fireEvent, screen } from '@testing-library/react-native';
import { now } from '@/common/clock';
import { navigationRef } from '@/navigation/navigation';
import type { AnimationProps } from '@/platform/Animation';
import { events } from '@/platform/services';
import { action, store } from '@/store';
import { openStack } from '@/ui/testStack';
import { CarouselScreen } from './CarouselScreen';

const mockPlayed = jest.fn();
jest.mock('@/platform/Animation', () => ({
  Animation: ({ ref, source }: AnimationProps) => {
    jest.requireActual('react').useImperativeHandle(ref, () => ({
      play: () => mockPlayed(source.op),
      pause: () => undefined,
      reset: () => undefined,
    }));
    return null;
  },
}));

const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
const press = (title: string) => act(async () => void fireEvent.press(screen.getByLabelText(title)));
const hideSplash = () =>
  act(async () => void store.dispatch(action.permissionAction.stateChange({ splashLottieHiddenTS: now() })));
const start = () =>
  openStack({ InitialCarouselScreen: CarouselScreen, UserSignUp: undefined }, [{ name: 'InitialCarouselScreen' }]);

beforeEach(() => {
  jest.useFakeTimers();
  mockPlayed.mockClear();
  events.length = 0;
});
afterEach(() => jest.useRealTimers());

test('the first slide moves once the splash is gone, the others at once, and a return begins anew', async () => {
  await hideSplash();
  await start();
  await pass(400);
  // Only now the splash has really gone.
  await hideSplash();
  await pass(450);
  expect(mockPlayed).not.toHaveBeenCalled();
  await pass(100);
  expect(mockPlayed).toHaveBeenCalledTimes(1);

  await press('Next');
  await press('Next');
  expect(mockPlayed).toHaveBeenCalledTimes(3);
  await press('Continue');
  expect(navigationRef.getCurrentRoute()?.name).toBe('UserSignUp');
  await act(async () => navigationRef.goBack());
  await pass(60);
  expect(mockPlayed).toHaveBeenCalledTimes(4);

  expect(events.map(({ name, attributes }) => [name, attributes.Button_Name, attributes.Screen_Name])).toEqual([
    ['Screen_Visit', undefined, 'obsplashscreen1'],
    ['Button_Click', 'Next', 'obsplashscreen1'],
    ['Screen_Visit', undefined, 'obsplashscreen2'],
    ['Button_Click', 'Next', 'obsplashscreen2'],
    ['Screen_Visit', undefined, 'obsplashscreen3'],
    ['Button_Click', 'Continue', 'obsplashscreen3'],
    ['Screen_Visit', undefined, 'obsplashscreen1'],
  ]);
});
