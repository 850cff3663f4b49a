import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter, Dimensions, Text } from 'react-native';
import { navigate, navigationRef } from '@/navigation/navigation';
import { frame, restart } from '@/platform/frame';
import { links } from '@/platform/links';
import { Overlay } from '@/ui/Overlay';
import { openStack } from '@/ui/testStack';
import { useNewWidth } from './useNewWidth';

jest.mock('@/platform/frame', () => ({ ...jest.requireActual('@/platform/frame'), restart: jest.fn(async () => {}) }));
const launchLink = jest.spyOn(links, 'launchLink').mockResolvedValue(null);

let openSheet: (isOpen: boolean) => void;

function Home() {
  const [isOpen, setIsOpen] = useState(false);
  openSheet = setIsOpen;
  useNewWidth();
  return isOpen ? (
    <Overlay>
      <Text>half filled in</Text>
    </Overlay>
  ) : null;
}

const old = Dimensions.get('window');
const resize = (width: number, height: number) =>
  act(async () => Dimensions.set({ window: { ...old, width, height }, screen: Dimensions.get('screen') }));
const wait = (time = 1500) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(restart).mockClear();
});
afterEach(() => resize(old.width, old.height));

test('an unfolded phone starts the app anew once nothing on it can get lost', async () => {
  await openStack({ Dashboard: Home, SosNavigator: undefined }, [{ name: 'Dashboard' }]);
  act(() => navigate('SosNavigator'));
  await resize(673, 841);
  await wait();
  act(() => openSheet(true));
  act(() => navigationRef.goBack());
  await wait();
  act(() => DeviceEventEmitter.emit('keyboardDidShow', {}));
  act(() => openSheet(false));
  await wait();
  expect(restart).not.toHaveBeenCalled();
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  await wait();
  expect(restart).toHaveBeenCalledTimes(1);
});

test('a tablet on which the app has started on its side is drawn anew when it is turned upright', async () => {
  const { restore } = jest.replaceProperty(frame, 'width', old.height);
  await openStack({ Dashboard: Home }, [{ name: 'Dashboard' }]);
  await wait();
  restore();
  expect(restart).toHaveBeenCalledTimes(1);
});

test.each<[string, () => Promise<void>]>([
  ['has only been turned', () => resize(old.height, old.width)],
  [
    'is wide for a moment',
    async () => {
      await resize(673, 841);
      await wait(900);
      await resize(old.width, old.height);
    },
  ],
  [
    'was opened by a link, which would open its page again',
    async () => {
      launchLink.mockResolvedValueOnce('vantiro://sos');
      await resize(673, 841);
    },
  ],
])('the app goes on when the phone %s', async (_, happen) => {
  await openStack({ Dashboard: Home }, [{ name: 'Dashboard' }]);
  await happen();
  await wait();
  expect(restart).not.toHaveBeenCalled();
});
