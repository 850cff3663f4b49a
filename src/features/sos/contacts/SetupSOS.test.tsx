import { screen } from '@testing-library/react-native';
import { action, store } from '@/store';
import { openStack } from '@/ui/testStack';
import { SetupSOS } from './SetupSOS';

jest.useFakeTimers();

test('a link into the first set-up keeps the contacts that are chosen and not saved yet', async () => {
  store.dispatch(action.sosHomeAction.sosHomePageData({ paymentDone: true, sosContactsAdded: false }));
  store.dispatch(action.contactAction.selectedContactsStep2([{ name: 'Dr Rao', mobileNumber: '9845012345' }]));
  const params = { keyword: 'setup', step: 2, isEdit: 'true' };
  await openStack({ SosNavigator: SetupSOS }, [{ name: 'SosNavigator', params }]);
  expect(screen.getByLabelText(/^Remove .*Dr Rao/)).toBeTruthy();
});
