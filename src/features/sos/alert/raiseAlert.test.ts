import { getPushSOSMessageDetails, getpushSOSEmergency } from '@/api';
import { endSession } from '@/common/session';
import { raiseAlert } from './raiseAlert';

jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  getPushSOSMessageDetails: jest.fn(),
  getpushSOSEmergency: jest.fn(),
}));
jest.mock('@/platform/permissions', () => ({ permissions: { check: async () => 'denied' } }));

test('an alert whose session runs out is shown as not sent', async () => {
  jest.useFakeTimers();
  jest
    .mocked(getPushSOSMessageDetails)
    .mockResolvedValue({ status: 200, data: { status: true, data: 'Help' } } as never);
  const showNotice = jest.fn();
  const { leave } = raiseAlert(jest.fn(), showNotice);
  await jest.advanceTimersByTimeAsync(1000);
  endSession();
  leave();
  await jest.advanceTimersByTimeAsync(0);
  expect(showNotice).toHaveBeenCalledWith(expect.objectContaining({ title: 'Message may not have been sent' }));
  expect(getpushSOSEmergency).not.toHaveBeenCalled();
});
