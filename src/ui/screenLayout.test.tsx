import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { action, StoreProvider, store, useAppSelector } from '@/store';
import { screenLayout } from './screenLayout';

const Stack = createNativeStackNavigator();

/** Crashes over a record that it doesn't expect, as a screen with a fault does. */
function Greeting() {
  const details = useAppSelector(({ sosHomePageState }) => sosHomePageState.sosHomePageDetails);
  return <Text>{details && 'mechanicDetails' in details ? details.mechanicDetails!.length : 'Hello'}</Text>;
}

test('a screen that a saved record crashes comes back without that record, and its user stays signed in', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  store.dispatch(action.authAction.stateChange({ authToken: 'a' }));
  store.dispatch(action.sosHomeAction.sosHomePageData({ mechanicDetails: undefined }));
  render(
    <StoreProvider>
      <NavigationContainer>
        <Stack.Navigator screenLayout={screenLayout}>
          <Stack.Screen name="MotorHome" component={Greeting} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
  expect(screen.getByText('Home')).toBeTruthy();
  fireEvent.press(screen.getByText('Retry'));
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByText('Hello')).toBeTruthy();
  expect(store.getState().authState.authToken).toBe('a');
});
