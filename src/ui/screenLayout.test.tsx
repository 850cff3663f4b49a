import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { feature, type Screen } from '@/app/feature';
import { action, StoreProvider, store, useAppSelector } from '@/store';
import { screenLayout } from './screenLayout';

const Stack = createNativeStackNavigator();

/** Crashes over a record that it doesn't expect, as a screen with a fault does. */
function Greeting() {
  const details = useAppSelector(({ sosHomePageState }) => sosHomePageState.sosHomePageDetails);
  return <Text>{details && 'mechanicDetails' in details ? details.mechanicDetails!.length : 'Hello'}</Text>;
}

const open = (component: Screen) =>
  render(
    <StoreProvider>
      <NavigationContainer>
        <Stack.Navigator screenLayout={screenLayout}>
          <Stack.Screen name="MotorHome" component={component} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => undefined));

test('a screen that a saved record crashes comes back without that record, and its user stays signed in', () => {
  store.dispatch(action.authAction.stateChange({ authToken: 'a' }));
  store.dispatch(action.sosHomeAction.sosHomePageData({ mechanicDetails: undefined }));
  open(Greeting);
  expect(screen.getByText('Home')).toBeTruthy();
  fireEvent.press(screen.getByText('Retry'));
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByText('Hello')).toBeTruthy();
  expect(store.getState().authState.authToken).toBe('a');
});

test('what was loaded stays, however often "Retry" asks for a screen whose file does not come', async () => {
  const details = { mechanicDetails: [] };
  store.dispatch(action.sosHomeAction.sosHomePageData(details));
  const load = jest.fn().mockRejectedValue(new Error('offline'));
  open(feature(load).screen('MotorHome', () => null));
  await act(async () => undefined);
  for (const press of [1, 2, 3]) {
    await act(async () => fireEvent.press(screen.getByText('Retry')));
    expect(load).toHaveBeenCalledTimes(press + 1);
  }
  expect(store.getState().sosHomePageState.sosHomePageDetails).toEqual(details);
});

test('what was loaded stays when a screen that had recovered crashes again much later', () => {
  const load = (mechanicDetails?: []) =>
    act(() => void store.dispatch(action.sosHomeAction.sosHomePageData({ mechanicDetails })));
  load([]);
  open(Greeting);
  const now = jest.spyOn(Date, 'now');
  for (const time of [1e12, 1e12 + 3_600_000]) {
    now.mockReturnValue(time);
    load(undefined);
    load([]);
    fireEvent.press(screen.getByText('Retry'));
    expect(screen.getByText('0')).toBeTruthy();
  }
  now.mockRestore();
});
