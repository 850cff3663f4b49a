import { act, renderHook } from '@testing-library/react-native';
import { callGetLICBillerDetailsApi } from '@/api';
import { reply } from '@/api/testReply';
import { paymentHistoryApi } from '@/store';
import { useSheetActions } from './useSheetActions';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/api', () => ({ ...jest.requireActual('@/api'), callGetLICBillerDetailsApi: jest.fn() }));
jest.mock('@/store', () => ({ ...jest.requireActual('@/store'), paymentHistoryApi: jest.fn() }));

test('a user who has fetched a first bill since the home was drawn finds the account', async () => {
  jest.mocked(callGetLICBillerDetailsApi).mockResolvedValue(reply({ id: 801 }));
  const answer = (...accountPaymentHistoryList: object[]) =>
    jest.mocked(paymentHistoryApi).mockReturnValue((async () => reply({ accountPaymentHistoryList })) as never);
  answer();
  const { result } = renderHook(useSheetActions);
  await act(async () => result.current.renewLic.press());
  answer({ id: 1 });
  await act(async () => result.current.renewLic.press());
  expect(mockNavigate.mock.calls.map(([, { screen }]) => screen)).toEqual(['PolicyDetailUser', 'PaymentHistory']);
});
