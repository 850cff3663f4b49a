import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigate, navigationRef } from '@/navigation/navigation';
import { action, clientAccessDetailsSlice, StoreProvider, store } from '@/store';
import { resetStore } from '@/store/actions';
import { RootStack } from './RootStack';
import type { RouteRow } from './routeRow';

/** In place of each screen stands what its feature has to export. */
function mockScreen(name: string, { feature, as }: RouteRow) {
  return () => <Text>{`${feature}: ${as ?? name}`}</Text>;
}
jest.mock('./features', () => ({ screenOf: mockScreen, fetchFeatures: () => undefined }));

beforeEach(async () => {
  resetStore();
  store.dispatch(action.authAction.stateChange({ authToken: 'a' }));
  render(
    <NavigationContainer ref={navigationRef}>
      <StoreProvider>
        <RootStack />
      </StoreProvider>
    </NavigationContainer>,
  );
  await act(async () => undefined);
});

/** The parameters of the screens in the stack on top. */
const inStack = () =>
  navigationRef
    .getRootState()!
    .routes.at(-1)!
    .state!.routes.map(({ params }) => params);

test('going back to a screen that is open once for each value finds it by that value', () => {
  act(() => navigate('ManualEntry', { step: '0' }));
  act(() => navigate('ManualEntry', { step: '1' }));
  expect(inStack()).toEqual([{ step: '0' }, { step: '1' }]);
  act(() => navigate('ManualEntry', { step: '0' }));
  expect(inStack()).toEqual([{ step: '0' }]);

  act(() => navigate('PolicyViewRouter', { policyId: 7 }));
  act(() => navigate('PolicyViewRouter', { policyId: '7', displayType: 'edit' }));
  expect(inStack()).toEqual([{ step: '0' }, { policyId: '7', displayType: 'edit' }]);

  const all = { initialInsuranceType: 'All Insurance' };
  act(() => navigate('AddCreditCard', all));
  act(() => navigate('AddCreditCard', { initialInsuranceType: '' }));
  expect(inStack()).toEqual([{ initialInsuranceType: '' }]);
  act(() => navigate('AddCreditCard', all));
  expect(inStack()).toEqual([{ initialInsuranceType: '' }, all]);
});

test('the access key opens with the overview once policies are shared', () => {
  act(() => navigate('AccessKey'));
  expect(screen.getByText('access-key: ShareAccesskey')).toBeTruthy();
  act(() => navigationRef.goBack());
  const data = { familyDetailsList: [{ familyId: 1 }] };
  act(() => store.dispatch(clientAccessDetailsSlice.steps.success({ status: 1, message: '', data })));
  act(() => navigate('AccessKey'));
  expect(screen.getByText('access-key: LandingPageAccessKey')).toBeTruthy();
});

test('a name that two stacks share leads to the screen of the nearer one', () => {
  act(() => navigate('ConfirmMember'));
  expect(screen.getByText('policy-review: ConfirmMemberNew')).toBeTruthy();
  act(() => navigate('ConfirmFetched'));
  act(() => navigate('ConfirmMember', { memberIndex: 0 }));
  expect(screen.getByText('policy-review: ConfirmMember')).toBeTruthy();
});
