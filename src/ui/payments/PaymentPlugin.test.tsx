import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Button } from 'react-native';
import { appNotification } from '@/api/appNotification';
import * as motorClub from '@/api/calls/motorClub';
import * as payments from '@/api/calls/payments';
import { reply } from '@/api/testReply';
import type { PaymentState } from '@/api/types/payments';
import { moveClock } from '@/common/clock';
import { PATIENCE } from '@/common/inTime';
import { billName } from '@/common/rules/bills';
import { navigationRef } from '@/navigation/navigation';
import { action, store } from '@/store';
import { tellMissedResult } from '@/store/actions';
import { fetchUpcomingPayments, getUpcomingPaymentsActions, paymentHistoryActions } from '@/store/slices/bills';
import { openRoutes, openStack } from '../testStack';
import { NewpaymentModal } from './NewpaymentModal';
import { PaymentPlugin } from './PaymentPlugin';

jest.mock('@/api/appNotification');
jest.mock('@/api/calls/payments', () => ({
  __esModule: true,
  ...jest.requireActual('@/api/calls/payments'),
  getUpcomingPayments: jest.fn(),
}));

const initiate = jest.spyOn(payments, 'callInitiatePaymentApi');
/** Another phone has used up the id that the page holds. */
jest.spyOn(motorClub, 'initiateFastagRechargeCalling').mockResolvedValue(reply({ bbpsTransactionId: 'T2' }));
const loadBills = jest.mocked(payments.getUpcomingPayments);

const order = (bdOrderId: string) =>
  reply({ transactionId: 'PAY-1', paymentResponse: { merchantId: 'M', bdOrderId, authToken: 'T' } });

const open = (screenOf: () => React.JSX.Element) =>
  openStack({ Dashboard: screenOf, MotorHome: () => null, PaymentHandlerScreen: () => null }, [{ name: 'Dashboard' }]);

/** Its sum doesn't matter. */
const Pay = (payment: Omit<ComponentProps<typeof PaymentPlugin>, 'title' | 'amount'> & { title?: string }) => (
  <PaymentPlugin title="Pay" amount={10} {...payment} />
);

const press = async (name: RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await act(async () => undefined);
};

beforeEach(() => {
  initiate.mockReset().mockResolvedValue(order('OD1'));
  loadBills.mockResolvedValue(reply({}));
  store.dispatch(action.paymentHandlerAction.reset());
});

const bill = { title: 'Namma Power', subTitle: '447', url: undefined, amount: 10, additionalInfo: [], dueDate: 3 };
const plan = { accountName: 'Home', billerId: 851, planId: 1001, customerParameters: [] };

const sheet = (more: object) => (
  <NewpaymentModal isModalVisible setModalVisible={() => undefined} pays="B1" transactionId="B1" {...bill} {...more} />
);

test.each<[what: string, button: () => React.JSX.Element, body: object]>([
  ['a due bill', () => sheet({}), { transactionId: 'B1', upcomingPaymentsId: 'B1' }],
  ['a fetched bill', () => sheet({ Billersjourney: true }), { transactionId: 'B1', upcomingPaymentsId: null }],
  ['a plan', () => <Pay pays="P" transactionId={null} plan={plan} />, { transactionId: null }],
  [
    'a tag',
    () => <PaymentPlugin title="Pay" pays="T" transactionId="T" amount={500} vehicleId={7} />,
    { transactionId: 'T2', amount: 500 },
  ],
])('the order for %s', async (what, button, body) => {
  await open(button);
  await press(/^Pay/);
  const billDetails = { ...(what === 'a plan' && plan), deviceDetails: expect.objectContaining({ os: 'ios' }) };
  expect(JSON.parse(JSON.stringify(initiate.mock.calls[0]?.[0]))).toEqual({ ...body, billDetails });
  expect(openRoutes()).toEqual(['Dashboard', 'PaymentHandlerScreen']);
});

const paymentResponse = { merchantId: 'M', bdOrderId: 'O', authToken: 'T' };

test.each([
  ['paid', { transactionId: 'PAY-1', paymentResponse: { ...paymentResponse, authToken: undefined } }],
  ['asked about', { paymentResponse }],
])('an order that can’t be %s shows a message, and ends the attempt', async (_, data) => {
  initiate.mockResolvedValue(reply(data));
  const onPress = jest.fn();
  await open(() => <Pay pays="B1" transactionId="B1" onPress={onPress} />);
  await press(/^Pay/);
  expect(openRoutes()).toEqual(['Dashboard']);
  expect(appNotification).toHaveBeenCalledWith('error', 'Something went wrong', 'Please try again later');
  expect(onPress).toHaveBeenCalledTimes(1);
});

const Recharge = () => <PaymentPlugin title="Pay" pays="T" transactionId="T" amount={500} vehicleId={7} />;

async function openRecharge() {
  // A recharge is in no list of bills, and doesn't wait for one.
  loadBills.mockReturnValue(new Promise(() => undefined));
  const result = { MotorHome: () => null, FastagPaymentSuccess: () => null };
  await openStack({ Dashboard: Recharge, PaymentHandlerScreen: () => null, ...result }, [{ name: 'Dashboard' }]);
}

/** Back from the bank's page, so many minutes after the test's start. */
const leaveFor = (minutes: number) =>
  act(async () => {
    navigationRef.goBack();
    moveClock(minutes * 60_000);
  });

afterEach(() => moveClock(0));

const refuse = (status: number) => () => Promise.reject({ response: { status } });
const page = 'PaymentHandlerScreen';

test.each<[last: string, minutes: number, answer: () => Promise<never>, opened: string[], orders: number]>([
  ['was paid', 31, async () => reply({ paymentStatus: 'Success' }), ['MotorHome', 'FastagPaymentSuccess'], 1],
  ['has failed', 0, async () => reply({ paymentStatus: 'Failed' }), ['Dashboard', page], 2],
  ['may still be paid', 29, async () => reply({ paymentStatus: 'Pending' }), ['Dashboard', page], 1],
  ['isn’t known yet', 29, refuse(404), ['Dashboard', page], 1],
  ['lacks its record', 29, async () => reply(null), ['Dashboard', page], 1],
  ['is too old to be paid', 31, refuse(404), ['Dashboard', page], 2],
  ['is asked for too often', 31, refuse(429), ['Dashboard'], 1],
  ['can’t be asked about', 31, () => Promise.reject({ code: 'ERR_NETWORK' }), ['Dashboard'], 1],
])('where the last order %s, a second one goes out only if it is safe', async (_, minutes, answer, opened, orders) => {
  jest.spyOn(payments, 'callGetPaymentStatusApi').mockImplementation(answer);
  await openRecharge();
  await press(/^Pay/);
  await leaveFor(minutes);
  await press(/^Pay/);
  expect(openRoutes()).toEqual(opened);
  expect(initiate).toHaveBeenCalledTimes(orders);
});

test('after a cancelled recharge whose end isn’t known, the same sum is ordered only after a question', async () => {
  jest.spyOn(payments, 'callGetPaymentStatusApi').mockRejectedValue({ code: 'ERR_NETWORK' });
  await openRecharge();
  await press(/^Pay/);
  store.dispatch(action.paymentHandlerAction.noteCheckout({ id: 'PAY-1', isGivenUp: true }));
  await leaveFor(31);
  await press(/^Pay/);
  expect(screen.getByText(/payment of ₹ 500 may still go through/)).toBeVisible();
  expect(initiate).toHaveBeenCalledTimes(1);
});

test('an order that took another one’s place doesn’t hide that the first was paid all the same', async () => {
  const ask = jest.spyOn(payments, 'callGetPaymentStatusApi').mockResolvedValue(reply({ paymentStatus: 'Pending' }));
  await openRecharge();
  await press(/^Pay/);
  await leaveFor(31);
  initiate.mockResolvedValue(reply({ transactionId: 'PAY-2', paymentResponse }));
  await press(/^Pay/);
  await leaveFor(32);
  ask.mockImplementation(async (id) => reply({ paymentStatus: id === 'PAY-1' ? 'Success' : 'Pending' }));
  await press(/^Pay/);
  expect(openRoutes()).toEqual(['MotorHome', 'FastagPaymentSuccess']);
  expect(initiate).toHaveBeenCalledTimes(2);
});

const Sums = () => {
  const [amount, setAmount] = useState(500);
  return (
    <>
      <PaymentPlugin title="Pay" pays="T" transactionId="T" amount={amount} vehicleId={7} />
      <Button title="More" onPress={() => setAmount(1000)} />
    </>
  );
};

test.each<[what: string, first: PaymentState, more: boolean, question: RegExp]>([
  ['another sum while the first may still be taken', 'Pending', true, /payment of ₹ 500 may still go through/],
  ['another sum after one that was paid unseen', 'Success', true, /payment of ₹ 500 was made/],
  ['the same sum after a short message said that it was paid', 'Success', false, /payment of ₹ 500 was made/],
])('%s is ordered only after a question', async (_, paymentStatus, more, question) => {
  jest.spyOn(payments, 'callGetPaymentStatusApi').mockResolvedValue(reply({ paymentStatus }));
  await openStack({ Dashboard: Sums, PaymentHandlerScreen: () => null }, [{ name: 'Dashboard' }]);
  await press(/^Pay/);
  await leaveFor(1);
  if (more) await press(/More/);
  else await act(tellMissedResult);
  initiate.mockResolvedValue(reply({ transactionId: 'PAY-2', paymentResponse }));
  await press(/^Pay/);
  expect(screen.getByText(question)).toBeVisible();
  await press(/Cancel/);
  expect(initiate).toHaveBeenCalledTimes(1);
  await press(/^Pay/);
  await press(/Yes, pay/);
  expect(initiate).toHaveBeenCalledTimes(2);
  expect(openRoutes()).toEqual(['Dashboard', page]);
});

test.each([
  ['before its order', true],
  ['only after it', false],
])('a bill that was listed %s, and paid on another phone, isn’t opened again', async (_, isListed) => {
  const bills = (...ids: string[]) =>
    reply({ payments: [{ category: 'Power', bills: ids.map((subHeading) => ({ heading: 'Power', subHeading })) }] });
  loadBills.mockResolvedValue(bills('B1', 'B2'));
  jest.spyOn(payments, 'callGetPaymentStatusApi').mockResolvedValue(reply({ paymentStatus: 'Pending' }));
  store.dispatch(getUpcomingPaymentsActions.reset());
  if (isListed) await store.dispatch(fetchUpcomingPayments());
  const pays = billName({ heading: 'Power', subHeading: 'B1' });
  await open(() => (
    <>
      <Pay pays={pays} transactionId="B1" />
      <Pay title="Other plan" pays={pays} transactionId={null} plan={plan} />
    </>
  ));
  await press(/^Pay/);
  await leaveFor(1);
  await act(() => store.dispatch(fetchUpcomingPayments()));
  // Without a list, nobody knows what is paid.
  loadBills.mockResolvedValue(reply({ payments: null }));
  await press(/^Pay/);
  expect(openRoutes()).toEqual(['Dashboard']);
  loadBills.mockResolvedValue(bills('B1', 'B2'));
  await press(/^Pay/);
  expect(openRoutes()).toEqual(['Dashboard', page]);
  await leaveFor(2);
  loadBills.mockResolvedValue(bills('B2'));
  // The way back may have loaded the list before.
  await act(() => store.dispatch(fetchUpcomingPayments()));
  await press(/^Pay/);
  expect(openRoutes()).toEqual(['Dashboard']);
  expect(appNotification).toHaveBeenLastCalledWith('error', 'This bill isn’t due any more', expect.anything());
  await press(/^Other/);
  expect(initiate).toHaveBeenCalledTimes(1);
  await press(/Yes, pay/);
  expect(initiate).toHaveBeenCalledTimes(2);
});

test('the pay button of a bill that was left gives up after half a minute, though one answer is slow and another never comes', async () => {
  const bills = reply({ payments: [{ category: 'Power', bills: [{ heading: 'Power', subHeading: 'B1' }] }] });
  loadBills.mockResolvedValue(bills);
  await store.dispatch(fetchUpcomingPayments());
  await open(() => <Pay pays="power,b1" transactionId="B1" />);
  await press(/^Pay/);
  await leaveFor(1);
  jest.useFakeTimers();
  const slow = async () => {
    await new Promise((resolve) => setTimeout(resolve, 20_000));
    return reply({ paymentStatus: 'Pending' });
  };
  jest.spyOn(payments, 'callGetPaymentStatusApi').mockImplementation(slow as never);
  loadBills.mockReturnValue(new Promise(() => undefined));
  await press(/^Pay/);
  await act(() => jest.advanceTimersByTimeAsync(PATIENCE));
  jest.useRealTimers();
  expect(appNotification).toHaveBeenLastCalledWith('error', 'We can’t check this bill now', expect.anything());
  expect(openRoutes()).toEqual(['Dashboard']);
});

test('what the back-end refuses to take money for isn’t offered from a copy any more', async () => {
  const copy = { accountPaymentHistoryList: [{ upcomingPaymentBill: { heading: 'Power' } }] };
  const offered = () => store.getState().paymentHistory.data;
  await open(() => <Pay pays="power," transactionId="B1" />);
  store.dispatch(paymentHistoryActions.paymentHistorySuccess(copy));
  initiate.mockRejectedValueOnce({ code: 'ERR_NETWORK' });
  await press(/^Pay/);
  expect(offered()).toEqual(copy);
  initiate.mockRejectedValueOnce({ response: { status: 400 } });
  await press(/^Pay/);
  expect(offered()).toBeNull();
});

function Bills() {
  const [id, setId] = useState('A');
  return (
    <>
      <Pay key={id} title={`Pay ${id}`} pays={id} transactionId={id} />
      <Button title="Next bill" onPress={() => setId('B')} />
    </>
  );
}

test('a late order opens nothing once another pay button has been shown, or another screen', async () => {
  const answers: ((value: never) => void)[] = [];
  initiate.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  await open(Bills);
  await press(/Pay A/);
  await press(/Next bill/);
  await act(async () => answers[0]?.(order('A')));
  expect(openRoutes()).toEqual(['Dashboard']);

  await press(/Pay B/);
  act(() => navigationRef.navigate('MotorHome'));
  await act(async () => answers[1]?.(order('B')));
  expect(openRoutes()).toEqual(['Dashboard', 'MotorHome']);
});

function Plans() {
  const [planId, setPlanId] = useState(1001);
  const [hasSheet, setHasSheet] = useState(false);
  return (
    <>
      <Pay title="Pay plan" pays={`${planId}`} transactionId={null} plan={{ ...plan, planId }} />
      <Button title="Next plan" onPress={() => setPlanId(1002)} />
      <Button title="Sheet" onPress={() => setHasSheet(!hasSheet)} />
      {hasSheet && <Pay title="Other" pays="B1" transactionId="B1" />}
    </>
  );
}

test('a late order opens nothing for a plan that isn’t chosen any more, and the button goes on working', async () => {
  const answers: ((value: never) => void)[] = [];
  initiate.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  await open(Plans);
  await press(/Pay plan/);
  await press(/Next plan/);
  await act(async () => answers[0]?.(order('1001')));
  expect(openRoutes()).toEqual(['Dashboard']);

  await press(/Sheet/);
  await press(/Sheet/);
  const button = screen.getByRole('button', { name: /Pay plan/ });
  await press(/Pay plan/);
  await act(async () => answers[1]?.(order('1002')));
  expect(openRoutes()).toEqual(['Dashboard', 'PaymentHandlerScreen']);

  // The second tap of two.
  await act(async () => fireEvent.press(button));
  expect(initiate).toHaveBeenCalledTimes(2);
});
