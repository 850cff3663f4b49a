import { addOrUpdateSOSDetails, getSosHomeDetails } from '@/api';
import type { SosContact, SosContacts } from '@/api/types/sos';
import { PATIENCE } from '@/common/inTime';
import { action, store } from '@/store';
import { resetStore } from '@/store/actions';
import type { ChosenContact } from '@/store/slices/sos';
import { beginEdit, choose, keptOf, removable, saveContacts } from './editing';
import { roles } from './roles';
import { editedItems } from './rules';

jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  addOrUpdateSOSDetails: jest.fn(),
  getSosHomeDetails: jest.fn(),
}));

const person = (name: string): SosContact => ({ name, mobileNumber: name, primaryContact: false, status: 'Active' });
const [emergency, , , mechanic] = roles;

test('an edit removes only contacts that it began with', async () => {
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

/** A server that saves what is sent, and may lose its answer. */
function serverWith(record: SosContacts) {
  const saved = { status: 200, data: { status: true } };
  jest
    .mocked(getSosHomeDetails)
    .mockImplementation(async () => ({ ...saved, data: { ...saved.data, data: { ...record } } }) as never);
  const answers = (answer: object = saved) =>
    jest.mocked(addOrUpdateSOSDetails).mockImplementationOnce(async (sent) => {
      for (const { list } of roles) record[list] = sent[list]?.filter(({ status }) => status !== 'Inactive');
      return answer as never;
    });
  return { record, answers };
}
const namesOf = (contacts: SosContact[] | null | undefined) => contacts?.map(({ name }) => name);
const saveEdit = () => saveContacts((role, saved) => editedItems(keptOf(role, saved), removable(role, saved)));

test('a save begins when the last one has ended, and sends no contact that the last one has removed', async () => {
  const { answers } = serverWith({ emergencyContactDetails: [person('Asha')], mechanicDetails: [person('Ravi')] });
  answers();
  answers();
  const changed = [person('Meera'), { ...person('Asha'), status: 'Inactive' as const }];
  void saveContacts((role, held) => (role === emergency ? changed : held[role.list]));
  const second = saveContacts((role, held) => (role === mechanic ? [] : held[role.list]));
  const edit = beginEdit();
  expect(await second).toMatchObject({ emergencyContactDetails: [person('Meera')], mechanicDetails: [] });
  await edit;
  expect(namesOf(store.getState().contactState.selectedContactsStep1)).toEqual(['Meera']);
});

test('an edit waits for a silent save half a minute, and then begins with what the server holds', async () => {
  jest.useFakeTimers();
  serverWith({ emergencyContactDetails: [person('Asha')] });
  let answer = (_: object) => {};
  jest.mocked(addOrUpdateSOSDetails).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  const silent = saveContacts(() => []);
  const edit = beginEdit();
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(await edit).toBe(true);
  expect(namesOf(store.getState().contactState.selectedContactsStep1)).toEqual(['Asha']);
  answer({ message: 'Network Error' });
  await silent;
  jest.useRealTimers();
});

test('after a save whose answer was lost, an added contact can be removed, and a removed one added again', async () => {
  const { record, answers } = serverWith({ emergencyContactDetails: [person('Ravi')] });
  store.dispatch(action.sosHomeAction.sosHomePageData({ ...record }));
  await beginEdit();
  choose(emergency, [person('Asha') as ChosenContact]);
  answers({ message: 'Network Error' });
  expect(await saveEdit()).toBeUndefined();
  expect(namesOf(record.emergencyContactDetails)).toEqual(['Asha']);

  choose(emergency, [person('Ravi') as ChosenContact]);
  answers();
  await saveEdit();
  expect(namesOf(record.emergencyContactDetails)).toEqual(['Ravi']);
});

test('a save does not bring back a contact that another phone has removed', async () => {
  const { record, answers } = serverWith({ emergencyContactDetails: [person('Asha'), person('Ravi')] });
  store.dispatch(action.sosHomeAction.sosHomePageData({ ...record }));
  await beginEdit();
  record.emergencyContactDetails = [person('Asha')];
  answers();
  await saveEdit();
  expect(namesOf(record.emergencyContactDetails)).toEqual(['Asha']);
});

test('the primary contact of another phone stays, until the user chooses one here', async () => {
  const [asha, ravi] = [{ ...person('Asha'), primaryContact: true }, person('Ravi')];
  const { record, answers } = serverWith({ emergencyContactDetails: [asha, ravi] });
  store.dispatch(action.sosHomeAction.sosHomePageData({ ...record }));
  await beginEdit();
  record.emergencyContactDetails = [person('Asha'), { ...ravi, primaryContact: true }];
  choose(mechanic, [person('Speedy') as ChosenContact]);
  const primary = () => namesOf(record.emergencyContactDetails?.filter(({ primaryContact }) => primaryContact));
  answers();
  await saveEdit();
  expect(primary()).toEqual(['Ravi']);

  choose(emergency, [asha, ravi] as ChosenContact[]);
  answers();
  await saveEdit();
  expect(primary()).toEqual(['Asha']);
});

test('what one user has edited takes nothing from the first set-up of the next', async () => {
  store.dispatch(action.sosHomeAction.sosHomePageData({ emergencyContactDetails: [person('Rohan')] }));
  await beginEdit();
  resetStore();

  const { record, answers } = serverWith({ emergencyContactDetails: [] });
  answers();
  choose(emergency!, [person('Rohan'), person('Asha')]);
  await saveEdit();
  expect(namesOf(record.emergencyContactDetails)).toEqual(['Rohan', 'Asha']);
});
