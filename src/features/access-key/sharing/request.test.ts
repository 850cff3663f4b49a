import type { AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import { changedIn, formOf, laidOver, withToggled } from './accessForm';
import { type Contact, contactOf, ways, withTyped } from './contacts';
import { requestOf } from './request';

const policy = (policyId: number, status?: string): AccessKeyPolicy => ({
  policyId,
  status,
  policyOwnerFamilyId: null,
  isGroupPolicy: false,
});

const member: AccessKeyMember = {
  familyId: 31,
  status: 'Enabled',
  notificationFrequency: 'Yearly',
  email: 'rohan@mail.example',
  notifyEmail: true,
  familyPolicyDetailsList: [policy(1, 'Assigned'), policy(2, 'Revoked'), policy(3, 'Assigned')],
};
const shareable = [1, 2, 3, 4, 5].map((id) => policy(id));

/** The policies in the request after these taps, while the server holds `held`. */
function sentAfter(taps: number[], { held = member, unsure = [] }: { held?: AccessKeyMember; unsure?: string[] } = {}) {
  const filled = formOf(member);
  const left = taps.reduce((last, id) => withToggled(last, [id], shareable), filled);
  const { policyDetailsList } = requestOf(
    member,
    laidOver(formOf(held), left, [...unsure, ...changedIn(left, filled)]),
  );
  return policyDetailsList.map(({ policyId, status }) => `${policyId} ${status}`);
}

test.each<[string, number[], string[]]>([
  ['nothing is changed', [], ['1 Assigned', '3 Assigned', '2 Revoked']],
  ['a shared policy is dropped', [3], ['1 Assigned', '2 Revoked', '3 Revoked']],
  ['a withdrawn one is shared again', [2], ['1 Assigned', '2 Assigned', '3 Assigned']],
  ['a new one is picked', [5], ['1 Assigned', '3 Assigned', '5 Assigned', '2 Revoked']],
  ['a new one is picked and dropped again', [5, 5], ['1 Assigned', '3 Assigned', '2 Revoked']],
])('a save after %s', (_, taps, sent) => expect(sentAfter(taps)).toEqual(sent));

test('a save undoes nothing that another phone has changed meanwhile, and what an earlier one may have shared', () => {
  const held: AccessKeyMember = {
    ...member,
    email: 'rohan@home.example',
    notifyWhatsapp: true,
    familyPolicyDetailsList: [
      policy(1, 'Revoked'),
      policy(3, 'Assigned'),
      policy(4, 'Assigned'),
      policy(5, 'Assigned'),
    ],
  };
  // 1 was withdrawn there and 4 shared; 5 was sent from here without an answer, and dropped then.
  const sent = ['4 Assigned', '1 Revoked', '3 Revoked', '5 Revoked'];
  expect(sentAfter([3, 5, 5], { held, unsure: ['5'] })).toEqual(sent);

  // 1 was withdrawn in an earlier save, which may have been done, and is picked again.
  expect(sentAfter([1, 1], { held, unsure: ['1'] })).toContain('1 Assigned');

  const filled = formOf(member);
  const left = { ...filled, sharesLater: true };
  const changed = changedIn(left, filled);
  const next = requestOf(member, laidOver(formOf(held), left, changed));
  expect(next).toMatchObject({ email: 'rohan@home.example', notifyWhatsapp: true, isGrantAccessToPolicy: true });
  // The earlier save had turned the notice on, and the form has it off again.
  const undone = requestOf(member, laidOver(formOf(held), left, [...changed, 'whatsappIsOn']));
  expect(undone).toMatchObject({ email: 'rohan@home.example', notifyWhatsapp: false });
});

test('a number is taken as it is pasted, and an unfinished one keeps a save back', () => {
  const { clean } = ways.whatsapp;
  expect(['+91 98450 12345', '98450 12345', '098450-12345'].map((text) => clean(text, ''))).toEqual(
    Array(3).fill('9845012345'),
  );
  const typed = { ...contactOf(undefined), text: '984501777' };
  const save = (whatsapp: Contact) => withTyped({ whatsapp, email: contactOf(undefined) }).whatsapp;
  // Nobody can switch the way on before there is a number.
  expect(save(typed)).toMatchObject({ value: '', error: 'Invalid whatsapp number' });
  expect(save({ ...save(typed), text: '' })).toMatchObject({ value: '', error: '' });
  expect(save({ ...save(typed), text: '9845017777' })).toMatchObject({ value: '9845017777', error: '' });

  const refused = save({ ...contactOf('9845012345', true), text: '984501777' });
  expect(refused.error).toBe('Invalid whatsapp number');
  expect(save({ ...refused, isOn: false })).toMatchObject({ value: '9845012345', error: '' });
});

test.each([
  ['another address that was never added', { text: 'rohan@work.example' }, 'rohan@work.example', ''],
  ['one that is none', { text: 'rohan@' }, member.email, 'Invalid mail id / Enter valid mail id'],
  ['the old one, emptied', { text: '' }, member.email, ''],
  ['another one, without a notice', { text: 'rohan@work.example', isOn: false }, member.email, ''],
])('the address that a save means, with %s in its editor', (_, change, value, error) => {
  const contacts = { whatsapp: contactOf(undefined), email: { ...contactOf(member.email, true), ...change } };
  expect(withTyped(contacts).email).toMatchObject({ value, error });
});

test('a request leaves out contacts that are not known', () => {
  const contacts = { whatsapp: contactOf(undefined), email: contactOf(member.email, true) };
  const form = { policies: [], selection: [], contacts, sharesLater: false };
  expect(JSON.parse(JSON.stringify(requestOf({ familyId: 31 }, form)))).toEqual({
    familyId: 31,
    email: 'rohan@mail.example',
    notificationFrequency: 'Quarterly',
    notifyEmail: true,
    notifyWhatsapp: false,
    notifySms: false,
    status: 'Enabled',
    isGrantAccessToPolicy: false,
    policyDetailsList: [],
  });
});
