import { act, renderHook } from '@testing-library/react-native';
import { getSosHomeDetails } from '@/api';
import { StoreProvider } from '..';
import { useSosDetails } from './sos';

jest.mock('@/api', () => ({ ...jest.requireActual('@/api'), getSosHomeDetails: jest.fn() }));

test('a record that fails to load does not count as one without contacts', async () => {
  jest.mocked(getSosHomeDetails).mockResolvedValue({ message: 'Network Error' });
  const { result } = renderHook(() => useSosDetails(), { wrapper: StoreProvider });
  await act(async () => {});
  expect(result.current).toMatchObject({ details: undefined, dataStatus: { loading: false, hasError: true } });

  // A user without an SOS record gets an empty answer.
  jest.mocked(getSosHomeDetails).mockResolvedValue({ status: 200, data: { status: true, data: null } } as never);
  await act(async () => result.current.retry());
  expect(result.current.details).toEqual({});
});
