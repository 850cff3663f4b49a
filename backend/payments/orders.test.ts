/** @jest-environment node */
import type { VehiclePolicies } from '../../src/api/types/motorClub';
import type { PaymentState, UpcomingPayments } from '../../src/api/types/payments';
import { send, signIn } from '../testBackend';

const path = '/third-party/vantiro/bbps';

type Person = Awaited<ReturnType<typeof signIn>>;

const dueOf = async (person: Person) => {
  const { payments }: UpcomingPayments = (await person.get(`${path}/v2/upcomingPayments`)).data;
  return payments?.flatMap(({ bills }) => bills ?? []) ?? [];
};

const order = (person: Person, asked: object, billDetails = {}) =>
  person.post(`${path}/initiatePayment`, { body: { ...asked, billDetails: { ...billDetails, deviceDetails: {} } } });

/** Sends the same request as one of the gateway's buttons. */
async function end({ data }: Awaited<ReturnType<typeof order>>, outcome: PaymentState) {
  const { bdOrderId, authToken } = data.paymentResponse;
  return (await send('POST', '/jssdk/v1/order', { body: { bdOrderId, authToken, outcome } })).status;
}

const statusOf = async (person: Person, { data }: Awaited<ReturnType<typeof order>>) =>
  (await person.get(`${path}/getPaymentStatus?transactionId=${data.transactionId}`)).data;

test('a due bill is paid once, by exactly its amount, and one that failed can be paid again', async () => {
  const person = await signIn('9000000002');
  const bill = (await dueOf(person)).find(({ subHeading }) => subHeading === '4471120984')!;
  const asked = { transactionId: bill.upcomingPaymentsId };

  const left = await order(person, asked);
  const failed = await order(person, asked);
  await end(failed, 'Failed');
  expect(await statusOf(person, left)).toMatchObject({ paymentStatus: 'Pending' });
  expect(await statusOf(person, failed)).toMatchObject({ paymentStatus: 'Failed' });
  expect(await dueOf(person)).toContainEqual(bill);

  const paid = await order(person, asked);
  await end(paid, 'Success');
  expect(await statusOf(person, paid)).toMatchObject({
    paymentStatus: 'Success',
    amount: bill.amount,
    consumerNumber: bill.subHeading,
    billerName: bill.heading,
  });
  expect(await dueOf(person)).not.toContainEqual(bill);
  expect(await order(person, asked)).toMatchObject({ status: 400, data: { message: 'This bill is paid already.' } });
  // The checkout that was left open gives the money back.
  await end(left, 'Success');
  expect(await statusOf(person, left)).toMatchObject({ paymentStatus: 'Refunded' });
});

test('what a slow bank takes is pending, and paid a minute later', async () => {
  const person = await signIn('9000000002');
  const [bill] = await dueOf(person);
  const slow = await order(person, { transactionId: bill!.upcomingPaymentsId });
  await end(slow, 'Pending');
  expect(await statusOf(person, slow)).toMatchObject({ paymentStatus: 'Pending' });
  expect(await dueOf(person)).not.toContainEqual(bill);
  const later = Date.now() + 61_000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  expect(await statusOf(person, slow)).toMatchObject({ paymentStatus: 'Success' });
  jest.restoreAllMocks();
});

test('a premium renews its policy, and that of a policy which is not held can be filed', async () => {
  const person = await signIn('9000000002');
  const renewal = `${path}/getPolicyRenewalStatus?policyId=403`;
  const endsOn = async () => {
    const { data } = await person.get('/policy/vantiro/motorclub/getAllMotorDetails');
    const lists: VehiclePolicies[] = data.vehiclePolicyDetailsResponse;
    const policies = lists.flatMap(({ vehiclePolicyDetailsList }) => vehiclePolicyDetailsList ?? []);
    return String(policies.find(({ policyNumber }) => policyNumber === 'DS-CAR-661204')?.policyExpiryDate);
  };
  const before = await endsOn();
  const { upcomingPaymentsId: transactionId } = (await person.get(renewal)).data;
  const paid = await order(person, { transactionId });
  await end(paid, 'Success');
  expect((await statusOf(person, paid)).policyJourneyDetails).toBeUndefined();
  expect((await person.get(renewal)).data).toMatchObject({ renewalPending: false, dueInDays: expect.any(Number) });
  expect(await endsOn()).toBe(`${Number(before.slice(0, 4)) + 1}${before.slice(4)}`);

  const customerParameters = [
    { fieldName: 'Policy Number', fieldValue: 'SL-3300001' },
    { fieldName: 'Mobile Number', fieldValue: '9845012345' },
  ];
  const { data: bill } = await person.post(`${path}/fetchBill`, { body: { billerId: 802, customerParameters } });
  const other = await order(person, { transactionId: bill.transactionId, upcomingPaymentsId: null });
  await end(other, 'Success');
  expect((await statusOf(person, other)).policyJourneyDetails).toMatchObject({
    policyNumber: 'SL-3300001',
    amountPaid: bill.amount,
  });
});

test('a prepaid operator wants a plan, and a tag is charged by the amount of its present terms', async () => {
  const person = await signIn('9000000002');
  const billDetails = {
    billerId: 851,
    customerParameters: [
      { fieldName: 'Mobile Number', fieldValue: '9845010303' },
      { fieldName: 'Circle', fieldValue: 'Karnataka' },
    ],
  };
  expect(await order(person, { transactionId: null }, billDetails)).toMatchObject({ status: 400 });
  await end(await order(person, { transactionId: null }, { ...billDetails, planId: 1003 }), 'Pending');
  const again = await order(person, { transactionId: null }, { ...billDetails, planId: 1003 });
  expect(again).toMatchObject({ status: 400, data: { message: expect.stringContaining('still with the bank') } });
  const plan = await order(person, { transactionId: null }, { ...billDetails, planId: 1002 });
  await end(plan, 'Success');
  expect(await statusOf(person, plan)).toMatchObject({ consumerNumber: '9845010303', paymentStatus: 'Success' });

  const tag = async () => {
    const { data } = await person.get('/policy/vantiro/motorclub/getAllMotorDetails');
    return data.fastagDetailsResponse[0];
  };
  const { vehicleId, currentBalance } = await tag();
  const { data } = await person.post(`/policy/vantiro/motorclub/fastag/initiateRecharge?vehicleId=${vehicleId}`);
  const asked = { transactionId: data.bbpsTransactionId, amount: 500 };
  expect(await order(person, { ...asked, amount: 1.5 })).toMatchObject({ status: 400 });
  await end(await order(person, asked), 'Success');
  expect(await tag()).toMatchObject({ currentBalance: currentBalance + 500 });
  expect(await order(person, asked)).toMatchObject({ status: 400 });

  // While the bank works on one sum, only another one can be wanted as well.
  const next = async (amount: number) => {
    const terms = await person.post(`/policy/vantiro/motorclub/fastag/initiateRecharge?vehicleId=${vehicleId}`);
    return order(person, { transactionId: terms.data.bbpsTransactionId, amount });
  };
  await end(await next(200), 'Pending');
  expect(await next(200)).toMatchObject({
    status: 400,
    data: { message: expect.stringContaining('still with the bank') },
  });
  expect(await next(300)).toMatchObject({ status: 200 });
});
