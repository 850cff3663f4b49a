import { act, fireEvent, screen } from '@testing-library/react-native';
import * as api from '@/api';
import { phone } from '@/platform/browserPhone';
import { store } from '@/store';
import { resetStore } from '@/store/actions';
import { openRoutes, openStack } from '../testStack';
import { PlaceSearch } from './PlaceSearch';

jest.mock('@/platform/appState', () => {
  const { appStateChange, phone } = jest.requireActual('@/platform/browserPhone');
  return { appState: { current: () => phone.appState, onChange: appStateChange.on } };
});
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  autocompleteLoction: jest.fn(),
  getLocationDetails: jest.fn(),
  locDetails: jest.fn(async () => ({ status: 200, data: {} })),
}));

const ok = (data: unknown) => ({ status: 200, data: { status: 1, data } }) as never;
const isOpen = () => openRoutes()?.includes('SearchLocation');

let typed = '';
const SearchLocation = () => <PlaceSearch text={typed} />;

async function open(text = '') {
  typed = text;
  await openStack({ FastagHistory: undefined, SearchLocation }, [
    { name: 'FastagHistory' },
    { name: 'SearchLocation' },
  ]);
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

beforeEach(() => {
  resetStore();
  jest.useFakeTimers();
  Object.assign(phone.permissions, { location: 'granted' });
});
afterEach(() => jest.useRealTimers());

test('the place that was picked last is stored, and closes the search once', async () => {
  jest.mocked(api.autocompleteLoction).mockResolvedValue(
    ok([
      { placeId: 'd', description: 'Delhi' },
      { placeId: 'm', description: 'Mumbai' },
    ]),
  );
  const answers: Record<string, (reply: never) => void> = {};
  jest.mocked(api.getLocationDetails).mockImplementation((id) => new Promise((resolve) => (answers[id] = resolve)));
  await open('city');
  fireEvent.press(screen.getByRole('button', { name: 'Delhi' }));
  fireEvent.press(screen.getByRole('button', { name: 'Mumbai' }));
  await act(async () => answers.m?.(ok({ name: 'Mumbai', location: { lat: 19, lng: 72 } })));
  expect(isOpen()).toBe(false);
  await act(async () => answers.d?.(ok({ name: 'Delhi', location: { lat: 28, lng: 77 } })));
  expect(store.getState().location).toMatchObject({ latitude: 19, longitude: 72, locationName: 'Mumbai' });
});

test('a refused position is explained, and taken once it is allowed', async () => {
  Object.assign(phone.permissions, { location: 'blocked' });
  await open();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /Use your current location/ })));
  expect(screen.getByText('Location Permission')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Open Settings' })));
  await act(async () => {
    phone.appState = 'background';
  });
  Object.assign(phone.permissions, { location: 'granted' });
  await act(async () => {
    phone.appState = 'active';
  });
  expect(isOpen()).toBe(false);
  expect(store.getState().location).toMatchObject(phone.position ?? {});
});
