import { act, fireEvent, screen } from '@testing-library/react-native';
import * as payments from '@/api/calls/payments';
import { reply } from '@/api/testReply';
import type { WebPageProps } from '@/platform/WebPage';
import { openStack } from '@/ui/testStack';
import { PaymentHandlerScreen } from './PaymentHandlerScreen';

const mockPage = jest.fn();
jest.mock('@/platform/WebPage', () => ({ WebPage: (props: object) => mockPage(props) }));

const run = jest.fn();
const page = (): WebPageProps => mockPage.mock.lastCall[0];
/** Each page that has loaded asks for the order, a bank's too. */
const load = () => act(async () => page().onMessage?.('{"type":"sendConfig"}'));

test('only the gateway’s own page gets the order, also after a page that couldn’t be loaded', async () => {
  mockPage.mockImplementation(({ ref }: WebPageProps) => {
    if (ref && 'current' in ref) ref.current = { run };
    return null;
  });
  jest.spyOn(payments, 'callGetPaymentStatusApi').mockResolvedValue(reply({ paymentStatus: 'Pending' }));
  const order = { merchantId: 'M', bdOrderId: 'O', authToken: 'T' };
  const params = { order, transactionId: 'PAY-1' };
  await openStack({ Dashboard: undefined, PaymentHandlerScreen }, [{ name: 'PaymentHandlerScreen', params }]);
  await load();
  await load();
  expect(run).toHaveBeenCalledTimes(1);

  // The line may have broken on the way back from the bank, after paying.
  await act(async () => page().onError?.());
  expect(screen.getByText(/the money may be on its way/)).toBeVisible();
  expect(run).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await load();
  await load();
  expect(run.mock.calls).toEqual([[expect.stringContaining('"O"')], [expect.stringContaining('"O"')]]);
});
