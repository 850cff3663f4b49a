import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootParamList } from '@/navigation/routes';
import { StoreProvider } from '@/store';
import { NivoraScreen } from './NivoraScreen';

jest.mock('@/store/actions', () => ({ asyncGetOnboardNivoraCalAction: () => Promise.resolve() }));
jest.useFakeTimers();

const navigation = createNavigationContainerRef<RootParamList>();
const { Navigator, Screen } = createNativeStackNavigator<RootParamList>();
const Offer = () => <Text>What to be called about</Text>;

const open = () =>
  render(
    <StoreProvider>
      <NavigationContainer ref={navigation}>
        <Navigator>
          <Screen name="NivoraScreen" component={NivoraScreen} />
          <Screen name="LeadReport" component={Offer} />
        </Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );

test('a link brings the twelve questions also while the others are open', () => {
  open();
  act(() => navigation.navigate('NivoraScreen', { fromOB: true }, { pop: true }));
  expect(screen.getByLabelText('Enter your age')).toBeVisible();
});

test.each([
  ['leads on', [], true],
  ['calls nobody away from a question', ['Calculate my ideal coverage'], false],
])('a report that was asked for without answers %s', async (_, next, leadsOn) => {
  open();
  for (const button of ['I know my ideal coverage', ...next]) fireEvent.press(screen.getByText(button));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(!!screen.queryByText('What to be called about')).toBe(leadsOn);
});
