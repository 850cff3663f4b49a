import { act, renderHook } from '@testing-library/react-native';
import { callGetInsuredMemberDetailsApi } from '@/api';
import { reply } from '@/api/testReply';
import { action, store } from '@/store';
import { usePolicyLookup } from './usePolicyLookup';

jest.mock('@/api', () => ({ callGetInsuredMemberDetailsApi: jest.fn() }));

const { initiatePolicyDetail, savePolicyDetailsChange } = action.addPolicyAction;

test('a number that was left in the form is looked up, but not once the form has begun anew', async () => {
  jest.useFakeTimers();
  jest.mocked(callGetInsuredMemberDetailsApi).mockResolvedValue(reply({ isNewPolicy: true }) as never);
  const open = () => {
    store.dispatch(savePolicyDetailsChange({ data: { policyNumber: 'LEFT-1' } }));
    renderHook(() => usePolicyLookup({ isOn: true, onTaken: jest.fn(), onFree: jest.fn() }));
  };
  open();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(callGetInsuredMemberDetailsApi).toHaveBeenCalledTimes(1);
  open();
  store.dispatch(initiatePolicyDetail({ category: 'Health', insurerId: 103 }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(callGetInsuredMemberDetailsApi).toHaveBeenCalledTimes(1);
  expect(store.getState().addPolicyState.policyDetails.policyNumber).toBeUndefined();
  jest.useRealTimers();
});
