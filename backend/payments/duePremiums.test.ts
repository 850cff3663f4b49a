/** @jest-environment node */
import { signIn } from '../testBackend';

const path = '/third-party/vantiro/bbps';

test('a premium is due, has to be asked for, comes later or never', async () => {
  const people = { ananya: '9000000002', lakshmi: '9000000006', thomas: '9000000007' };
  const expected: [who: keyof typeof people, policyId: number, status: object | null][] = [
    ['ananya', 403, { renewalPending: true, manualFetchBillRequired: false, amount: 15_900, dueInDays: 19 }],
    ['ananya', 404, { renewalPending: true, dueInDays: -12 }],
    ['ananya', 402, { renewalPending: false, dueInDays: 74 }],
    // The first premium of a cover that hasn't begun is paid.
    ['ananya', 408, { renewalPending: false, dueInDays: 398 }],
    ['lakshmi', 1602, { renewalPending: true, manualFetchBillRequired: true }],
    ['lakshmi', 1651, null],
    ['thomas', 1702, null],
    ['thomas', 1703, null],
  ];
  for (const [who, policyId, status] of expected) {
    const person = await signIn(people[who]);
    const { data } = await person.get(`${path}/getPolicyRenewalStatus?policyId=${policyId}`);
    expect([policyId, data]).toEqual([policyId, status && expect.objectContaining(status)]);
  }
});

test('each list of due premiums holds those of one person', async () => {
  const person = await signIn('9000000002');
  const due = async (whose = '') => {
    const { bills } = (await person.get(`${path}/upcomingInsurancePayments${whose}`)).data;
    return bills.map(({ subHeading }: { subHeading: string }) => subHeading);
  };
  expect(await due()).toEqual(['KG-BIKE-90351', 'DS-CAR-661204']);
  expect(await due('?familyMemberId=301')).toEqual(['SL-3381907']);
  expect(await due('?familyMemberId=302')).toEqual([]);
});
