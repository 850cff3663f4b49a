import type { AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import { contactOf, withTyped } from './contacts';
import { requestOf, sharedEntries, withdrawnEntries } from './request';
import { formOf, withToggled } from './useAccessForm';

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

/** What a save says of each policy after these taps. */
function sentAfter(taps: number[], start = member) {
  const form = taps.reduce((last, id) => withToggled(last, [id], shareable), formOf(start));
  const entries = [
    ...sharedEntries(form.policies, form.selection),
    ...withdrawnEntries(start.familyPolicyDetailsList ?? [], form.selection),
  ];
  return entries.map(({ policyId, status }) => `${policyId} ${status}`);
}

test.each<[string, number[], string[]]>([
  ['nothing is changed', [], ['1 Assigned', '3 Assigned', '2 Revoked']],
  ['a shared policy is dropped', [3], ['1 Assigned', '2 Revoked', '3 Revoked']],
  ['a withdrawn one is shared again', [2], ['1 Assigned', '2 Assigned', '3 Assigned']],
  ['a new one is picked', [5], ['1 Assigned', '3 Assigned', '5 Assigned', '2 Revoked']],
  ['a new one is picked and dropped again', [5, 5], ['1 Assigned', '3 Assigned', '2 Revoked']],
])('a save after %s', (_, taps, sent) => expect(sentAfter(taps)).toEqual(sent));

test('while the access is off, all policies of the list are chosen', () => {
  expect(formOf({ ...member, status: 'Disabled' })).toMatchObject({ isOff: true, selection: [1, 2, 3] });
});

test.each([
  ['another address that was never added', { text: 'rohan@work.example' }, 'rohan@work.example', ''],
  ['one that is none', { text: 'rohan@' }, 'rohan@', 'Invalid mail id / Enter valid mail id'],
  ['the old one, emptied', { text: '' }, member.email, ''],
  ['another one, without a notice', { text: 'rohan@work.example', isOn: false }, member.email, ''],
])('the address that a save means, with %s in its editor', (_, change, value, error) => {
  const contacts = { whatsapp: contactOf(undefined), email: { ...contactOf(member.email, true), ...change } };
  expect(withTyped(contacts).email).toMatchObject({ value, error });
});

test('a request leaves out contacts that are not known', () => {
  const contacts = { whatsapp: contactOf(undefined), email: contactOf(member.email, true) };
  const grant = { familyId: 31, mobileNumber: undefined, contacts, sharesLater: false, policyDetailsList: [] };
  expect(JSON.parse(JSON.stringify(requestOf(grant)))).toEqual({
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
