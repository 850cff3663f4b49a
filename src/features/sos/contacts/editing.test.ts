import { addOrUpdateSOSDetails, getSosHomeDetails } from '@/api';
import type { SosContact } from '@/api/types/sos';
import { action, store } from '@/store';
import { beginEdit, removable, saveContacts } from './editing';
import { roles } from './roles';

jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  addOrUpdateSOSDetails: jest.fn(),
  getSosHomeDetails: jest.fn(),
}));

const person = (name: string): SosContact => ({ name, mobileNumber: name, primaryContact: false, status: 'Active' });
const [emergency, , , mechanic] = roles;

test('an edit removes nobody whom it did not begin with', async () => {
  jest.mocked(getSosHomeDetails).mockResolvedValue({ message: 'Network Error' });
  expect(await beginEdit()).toBe(false);

  const { sosHomePageData } = action.sosHomeAction;
  store.dispatch(sosHomePageData({ emergencyContactDetails: [person('Asha')] }));
  expect(await beginEdit()).toBe(true);
  // The record of the last save comes late.
  store.dispatch(
    sosHomePageData({ emergencyContactDetails: [person('Asha'), person('Ravi')], mechanicDetails: [person('Speedy')] }),
  );
  expect([emergency, mechanic].map((role) => removable(role)?.map(({ name }) => name))).toEqual([['Asha'], []]);
});

test('who was removed stays away while the new record is on its way', async () => {
  const [asha, ravi] = [person('Asha'), person('Ravi')];
  store.dispatch(action.sosHomeAction.sosHomePageData({ emergencyContactDetails: [asha], mechanicDetails: [ravi] }));
  jest.mocked(addOrUpdateSOSDetails).mockResolvedValue({ status: 200, data: { status: true } } as never);
  jest.mocked(getSosHomeDetails).mockReturnValue(new Promise(() => undefined));
  await saveContacts({ emergencyContactDetails: [person('Meera'), { ...asha, status: 'Inactive' }] });
  await beginEdit();
  const { selectedContactsStep1, selectedContactsStep4 } = store.getState().contactState;
  expect([selectedContactsStep1, selectedContactsStep4]).toEqual([[person('Meera')], [ravi]]);
});
