import { act, renderHook } from '@testing-library/react-native';
import { callDeletePolicyApi, callGetPolicyPendingReviewDataApi } from '@/api';
import { reply } from '@/api/testReply';
import { policiesOf } from '@/common/rules/review';
import { store } from '@/store';
import { usePolicyActions } from './usePolicyActions';

jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  callDeletePolicyApi: jest.fn(),
  callGetPolicyPendingReviewDataApi: jest.fn(),
}));

test('the page of found policies, to which a deletion leads back, lists the deleted one no more', async () => {
  let found = [{ policyId: 1 }, { policyId: 2 }];
  jest.mocked(callGetPolicyPendingReviewDataApi).mockImplementation(async () => {
    const policyPending = { categoryWiseData: [{ subCategoryWiseData: [{ policyWiseData: found }] }] };
    return reply({ familyReviewData: [{ policyPending }] });
  });
  jest.mocked(callDeletePolicyApi).mockImplementation(async (id) => {
    found = found.filter(({ policyId }) => policyId !== id);
    return reply(null);
  });
  const listed = () =>
    store
      .getState()
      .homeState.policyReviewPending.familyReviewData?.flatMap(({ policyPending }) => policiesOf(policyPending));
  const leave = jest.fn(() => expect(listed()).toEqual([{ policyId: 2 }]));
  const { result } = renderHook(() =>
    usePolicyActions({
      params: { policyId: 1, categoryId: 1, subCategoryId: 1, landingType: 'needsReview' },
      policyState: 'PendingVerification',
      navigation: {} as never,
      leave,
    }),
  );
  await act(() => result.current.remove({ policyId: 1 }));
  expect(leave).toHaveBeenCalledTimes(1);
});
