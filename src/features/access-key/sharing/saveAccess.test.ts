import { connectApi, getClientAccessDetails, getPolicyDetails } from '@/api';
import type { AccessKeyMember } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { settings } from '@/common/settings';
import { resetStore } from '@/store/actions/resetStore';
import { backend, control, signIn } from '../../../../backend/testBackend';
import { formOf, withToggled } from './accessForm';
import { saveAccess } from './saveAccess';

jest.mock('@/api/appNotification');

const server = '/user/vantiro';
const policies = (status: string, ...ids: Id[]) => ids.map((policyId) => ({ policyId, status }));

type Phone = Awaited<ReturnType<typeof signIn>>;
const change = (phone: Phone, familyId: Id, policyDetailsList: object[]) =>
  phone.post(`${server}/accesskey/saveDetails`, { body: { familyId, status: 'Enabled', policyDetailsList } });
const share = (phone: Phone, familyId: Id) =>
  change(phone, familyId, [...policies('Assigned', 404, 405), ...policies('Revoked', 402)]);
const otherPhone = {
  'does nothing': async () => undefined,
  'shares two policies and withdraws one': share,
  'does so and switches the access off': async (phone: Phone, familyId: Id) => {
    await share(phone, familyId);
    await phone.get(`${server}/accesskey/enableOrDisableFamilyMember?familyId=${familyId}&status=Disabled`);
  },
  'deletes the member': (phone: Phone, familyId: Id) => phone.get(`${server}/family/deleteFamilyMember/${familyId}`),
};

/** Everything in its first state, and another phone of the same person. */
async function begin() {
  await control('reset', {});
  resetStore();
  const phone = await signIn('9000000002');
  Object.assign(settings, { backendHost: backend.url() });
  connectApi({ session: () => ({ authToken: phone.authToken, userToken: '' }), logout: () => {} });
  return phone;
}

async function load(familyId: Id) {
  const { data } = await getClientAccessDetails();
  return data?.data?.familyDetailsList?.find((each) => each.familyId === familyId);
}

async function readBy(familyId: Id) {
  const { status, familyPolicyDetailsList } = (await load(familyId)) ?? {};
  const read = familyPolicyDetailsList?.filter((policy) => status === 'Enabled' && policy.status === 'Assigned');
  return read?.map(({ policyId }) => policyId);
}

/** Shares one policy here, and gives what the member can read then. */
async function play(familyId: Id, added: Id, deed: keyof typeof otherPhone, answer?: object, isLate = false) {
  const phone = await begin();
  const shown = (await load(familyId)) ?? { familyId, isGrantAccessToPolicy: true };
  const shareable = (await getPolicyDetails(familyId)).data?.data?.policyDetails ?? [];
  let form = withToggled(formOf(shown), [added]);
  const save = () => saveAccess(shown, form, shareable);

  if (!isLate) await otherPhone[deed](phone, familyId);
  if (answer) {
    form = withToggled(form, [406]);
    await control('answer', { path: `${server}/accesskey/saveDetails`, ...answer });
    expect(await save()).not.toBe(true);
    form = withToggled(form, [406]);
  }
  if (isLate) await otherPhone[deed](phone, familyId);
  const isSaved = (await save()) === true;
  return { isSaved, read: await readBy(familyId) };
}

const [rohan, meera] = [301, 302];

test.each<[string, Id, Id, keyof typeof otherPhone, Id[] | undefined]>([
  ['a first share', meera, 401, 'does nothing', [401]],
  ['a first share', meera, 401, 'shares two policies and withdraws one', [401, 404, 405]],
  ['a first share', meera, 401, 'does so and switches the access off', [401]],
  ['a first share', meera, 401, 'deletes the member', undefined],
  ['a change', rohan, 403, 'does nothing', [401, 402, 403]],
  ['a change', rohan, 403, 'shares two policies and withdraws one', [401, 403, 404, 405]],
  ['a change', rohan, 403, 'does so and switches the access off', []],
  ['a change', rohan, 403, 'deletes the member', undefined],
])('%s for %i of policy %i, while the other phone %s', async (_, familyId, added, deed, read) => {
  const expected = { isSaved: !!read?.includes(added), read };
  expect(await play(familyId, added, deed)).toEqual(expected);
  // The first answer gets lost, and the second save takes a policy back. The other phone comes before, or in between.
  for (const answer of [{ dropAfter: true }, { status: 500 }]) {
    for (const isLate of [false, true]) {
      const outcome = await play(familyId, added, deed, answer, isLate);
      expect({ answer, isLate, ...outcome }).toEqual({ answer, isLate, ...expected });
    }
  }
});

test('a first share that failed long ago undoes nothing that the other phone has done since', async () => {
  const phone = await begin();
  const shareable = (await getPolicyDetails(meera)).data?.data?.policyDetails ?? [];
  const save = (member: AccessKeyMember, id: Id) => saveAccess(member, withToggled(formOf(member), [id]), shareable);
  await control('answer', { path: `${server}/accesskey/saveDetails`, status: 500 });
  await save({ familyId: meera }, 401);

  await share(phone, meera);
  const shown = (await load(meera))!;
  await change(phone, meera, policies('Revoked', 404));
  await save(shown, 403);
  expect(await readBy(meera)).toEqual([403, 405]);
});
