import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { appNotification } from '@/api/appNotification';
import * as payments from '@/api/calls/payments';
import { reply } from '@/api/testReply';
import { navigationRef } from '@/navigation/navigation';
import { action, store } from '@/store';
import { openRoutes, openStack } from '../testStack';
import { NewpaymentModal } from './NewpaymentModal';
import { PaymentPlugin } from './PaymentPlugin';

jest.mock('@/api/appNotification');

const initiate = jest.spyOn(payments, 'callInitiatePaymentApi');

const order = (bdOrderId: string) =>
  reply({ transactionId: 'PAY-1', paymentResponse: { merchantId: 'M', bdOrderId, authToken: 'T' } });

const open = (screenOf: () => React.JSX.Element) =>
  openStack({ Dashboard: screenOf, MotorHome: () => null, PaymentHandlerScreen: () => null }, [{ name: 'Dashboard' }]);

const press = async (name: RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await act(async () => undefined);
};

beforeEach(() => {
  initiate.mockReset().mockResolvedValue(order('OD1'));
  store.dispatch(action.paymentHandlerAction.reset());
});

const bill = { title: 'Namma Power', subTitle: '447', url: undefined, amount: 10, additionalInfo: [], dueDate: 3 };
const plan = { accountName: 'Home', billerId: 851, planId: 1001, customerParameters: [] };

const sheet = (more: object) => (
  <NewpaymentModal isModalVisible setModalVisible={() => undefined} transactionId="B1" {...bill} {...more} />
);

test.each<[what: string, button: () => React.JSX.Element, body: object]>([
  ['a due bill', () => sheet({}), { transactionId: 'B1', upcomingPaymentsId: 'B1' }],
  ['a fetched bill', () => sheet({ Billersjourney: true }), { transactionId: 'B1', upcomingPaymentsId: null }],
  ['a plan', () => <PaymentPlugin title="Pay" transactionId={null} plan={plan} />, { transactionId: null }],
  [
    'a tag',
    () => <PaymentPlugin title="Pay" transactionId="T" amount={500} vehicleId={7} />,
    { transactionId: 'T', amount: 500 },
  ],
])('the order for %s', async (what, button, body) => {
  await open(button);
  await press(/^Pay/);
  const billDetails = { ...(what === 'a plan' && plan), deviceDetails: expect.objectContaining({ os: 'ios' }) };
  expect(JSON.parse(JSON.stringify(initiate.mock.calls[0]?.[0]))).toEqual({ ...body, billDetails });
  expect(openRoutes()).toEqual(['Dashboard', 'PaymentHandlerScreen']);
});

test('an order that can’t be paid shows a message, and ends the attempt', async () => {
  initiate.mockResolvedValue(reply({ transactionId: 'PAY-1', paymentResponse: { merchantId: 'M', bdOrderId: 'O' } }));
  const onPress = jest.fn();
  await open(() => <PaymentPlugin title="Pay" transactionId="B1" onPress={onPress} />);
  await press(/^Pay/);
  expect(openRoutes()).toEqual(['Dashboard']);
  expect(appNotification).toHaveBeenCalledWith('error', 'Something went wrong', 'Please try again later');
  expect(onPress).toHaveBeenCalledTimes(1);
});

const Recharge = () => <PaymentPlugin title="Pay" transactionId="T" amount={500} vehicleId={7} />;

test.each<[last: string, answer: () => Promise<never>, opened: string[], orders: number]>([
  ['was paid', async () => reply({ paymentStatus: 'Success' }), ['MotorHome', 'FastagPaymentSuccess'], 1],
  ['is refused', () => Promise.reject({ response: { status: 404 } }), ['PaymentHandlerScreen'], 2],
  ['is asked for too often', () => Promise.reject({ response: { status: 429 } }), [], 1],
  ['can’t be asked about', () => Promise.reject({ code: 'ERR_NETWORK' }), [], 1],
])('where the last order %s, the next press sends an order only if it is safe', async (_, answer, opened, orders) => {
  jest.spyOn(payments, 'callGetPaymentStatusApi').mockImplementation(answer);
  jest.spyOn(payments, 'getUpcomingPayments').mockResolvedValue(reply({}));
  await openStack(
    { Dashboard: Recharge, MotorHome: () => null, PaymentHandlerScreen: () => null, FastagPaymentSuccess: () => null },
    [{ name: 'Dashboard' }],
  );
  await press(/^Pay/);
  act(() => navigationRef.goBack());
  await press(/^Pay/);
  expect(openRoutes()).toEqual(['Dashboard', ...opened]);
  expect(initiate).toHaveBeenCalledTimes(orders);
});

function Bills() {
  const [id, setId] = useState('A');
  return (
    <>
      <PaymentPlugin key={id} title={`Pay ${id}`} transactionId={id} />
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
      <PaymentPlugin title="Pay plan" transactionId={null} plan={{ ...plan, planId }} />
      <Button title="Next plan" onPress={() => setPlanId(1002)} />
      <Button title="Sheet" onPress={() => setHasSheet(!hasSheet)} />
      {hasSheet && <PaymentPlugin title="Other" transactionId="B1" />}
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
