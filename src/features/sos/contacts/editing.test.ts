import { addOrUpdateSOSDetails, getSosHomeDetails } from '@/api';
import type { SosContact } from '@/api/types/sos';
import { action, store } from '@/store';
import { beginEdit, removable, saveContacts } from './editing';
import { roles } from './roles';
import { editedItems } from './rules';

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

test('a save begins when the one before it has ended, and names nobody whom that one has removed', async () => {
  const [asha, ravi] = [person('Asha'), person('Ravi')];
  store.dispatch(action.sosHomeAction.sosHomePageData({ emergencyContactDetails: [asha], mechanicDetails: [ravi] }));
  // The new record is still on its way.
  jest.mocked(getSosHomeDetails).mockReturnValue(new Promise(() => undefined));
  const saved = { status: 200, data: { status: true } } as never;
  const late = new Promise<never>((resolve) => setTimeout(resolve, 20, saved));
  jest.mocked(addOrUpdateSOSDetails).mockReturnValueOnce(late).mockResolvedValue(saved);

  const changed = [person('Meera'), { ...asha, status: 'Inactive' as const }];
  void saveContacts((role, held) => (role === emergency ? changed : held[role.list]));
  const second = saveContacts((role, held) => (role === mechanic ? [] : held[role.list]));
  const edit = beginEdit();
  expect(await second).toMatchObject({ emergencyContactDetails: [person('Meera')], mechanicDetails: [] });
  await edit;
  const { selectedContactsStep1, selectedContactsStep4 } = store.getState().contactState;
  expect([selectedContactsStep1, selectedContactsStep4]).toEqual([[person('Meera')], [ravi]]);
});

test('who was added by a save whose answer was lost can be removed', async () => {
  store.dispatch(action.sosHomeAction.sosHomePageData({ emergencyContactDetails: [] }));
  await beginEdit();
  jest.mocked(addOrUpdateSOSDetails).mockResolvedValue({ message: 'Network Error' });
  expect(await saveContacts(({ list }) => (list === emergency.list ? [person('Asha')] : []))).toBeUndefined();

  const record = { emergencyContactDetails: [person('Asha')] };
  jest.mocked(getSosHomeDetails).mockResolvedValue({ status: 200, data: { status: true, data: record } } as never);
  await saveContacts((role) => editedItems([], removable(role)));
  const [sent] = jest.mocked(addOrUpdateSOSDetails).mock.lastCall!;
  expect(sent.emergencyContactDetails).toEqual([expect.objectContaining({ name: 'Asha', status: 'Inactive' })]);
});
