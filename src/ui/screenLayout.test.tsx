import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { action, StoreProvider, store, useAppSelector } from '@/store';
import { screenLayout } from './screenLayout';

/** Can't be drawn with what the home holds, or never. */
function Garage({ always }: { always: boolean }) {
  const email = useAppSelector(({ homeState }) => homeState.verifiedMailId);
  if (always || email) throw new Error('Not to be drawn');
  return <Text>The garage</Text>;
}

test.each([
  ['what was loaded goes where it makes the screen crash', false],
  ['it stays where the screen crashes without it as well', true],
])('after a second "Retry" %s', async (_, always) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  store.dispatch(action.homeAction.stateChange({ verifiedMailId: 'asha@mail.example' }));
  store.dispatch(action.contactAction.selectedContactsStep1([{ name: 'Ravi', mobileNumber: '9845012345' }]));
  const children = <Garage always={always} />;
  render(<StoreProvider>{screenLayout({ children, route: { key: 'MotorHome', name: 'MotorHome' } })}</StoreProvider>);
  for (const _press of [1, 2]) await act(async () => fireEvent.press(screen.getByText('Retry')));
  expect(Boolean(screen.queryByText('The garage'))).toBe(!always);
  expect(store.getState().homeState.verifiedMailId).toBe(always ? 'asha@mail.example' : '');
  // Nobody would send again what the user has chosen and not saved yet.
  expect(store.getState().contactState.selectedContactsStep1).toHaveLength(1);
});
