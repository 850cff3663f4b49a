import type { AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import { formOf, policiesIn, withToggled } from './accessForm';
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

/** The policies in the request after these taps. */
function sentAfter(taps: number[]) {
  const form = taps.reduce((last, id) => withToggled(last, [id]), formOf(member));
  const { policyDetailsList } = requestOf(member, form, policiesIn(form, member, shareable));
  return policyDetailsList.map(({ policyId, status }) => `${policyId} ${status}`);
}

test.each<[string, number[], string[]]>([
  ['nothing is changed', [], ['1 Assigned', '3 Assigned', '2 Revoked']],
  ['a shared policy is dropped', [3], ['1 Assigned', '2 Revoked', '3 Revoked']],
  ['a withdrawn one is shared again', [2], ['1 Assigned', '2 Assigned', '3 Assigned']],
  ['a new one is picked', [5], ['1 Assigned', '3 Assigned', '5 Assigned', '2 Revoked']],
  ['a new one is picked and dropped again', [5, 5], ['1 Assigned', '3 Assigned', '2 Revoked']],
])('a save after %s', (_, taps, sent) => expect(sentAfter(taps)).toEqual(sent));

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
  const form = { shared: {}, contacts, sharesLater: false };
  expect(JSON.parse(JSON.stringify(requestOf({ familyId: 31 }, form, [])))).toEqual({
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
