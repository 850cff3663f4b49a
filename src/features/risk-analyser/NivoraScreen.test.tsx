import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootParamList } from '@/navigation/routes';
import { StoreProvider } from '@/store';
import { NivoraScreen } from './NivoraScreen';

jest.mock('@/store/actions', () => ({ asyncGetOnboardNivoraCalAction: () => Promise.resolve() }));
jest.useFakeTimers();

const { Navigator, Screen } = createNativeStackNavigator<RootParamList>();
const Offer = () => <Text>What to be called about</Text>;

test.each([
  ['leads on', [], true],
  ['calls nobody away from a question', ['Calculate my ideal coverage'], false],
])('a report that was asked for without answers %s', async (_, next, leadsOn) => {
  render(
    <StoreProvider>
      <NavigationContainer>
        <Navigator>
          <Screen name="NivoraScreen" component={NivoraScreen} />
          <Screen name="LeadReport" component={Offer} />
        </Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
  for (const button of ['I know my ideal coverage', ...next]) fireEvent.press(screen.getByText(button));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(!!screen.queryByText('What to be called about')).toBe(leadsOn);
});
