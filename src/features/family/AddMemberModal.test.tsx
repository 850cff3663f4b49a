import { act, fireEvent, screen } from '@testing-library/react-native';
import * as api from '@/api';
import { reply } from '@/api/testReply';
import { navigationRef } from '@/navigation/navigation';
import { events } from '@/platform/services';
import { store } from '@/store';
import { openRoutes, openStack } from '@/ui/testStack';
import { AddMemberModal } from './AddMemberModal';

jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  callGetPolicyPendingReviewDataApi: jest.fn(),
  skipMemberPermanent: jest.fn(),
  familyReview: jest.fn(),
}));

const calls = jest.mocked(api);
const close = jest.fn();
const Host = () => <AddMemberModal toggleModal={close} />;
const press = (label: string) => act(async () => void fireEvent.press(screen.getByLabelText(label)));

const policies = ['paid_up', 'inforce', 'lapsed', 'unknown'].map((status) => ({ status }));
const review = (people: object[]) =>
  reply({
    familyReviewData: people,
    policyPending: { categoryWiseData: [{}, { subCategoryWiseData: [{ policyWiseData: policies }] }] },
  });
const known = { name: 'Harleen Gill', skipMember: true };
const simran = { name: 'Simran Gill', policyPending: {} };
const manjit = { name: 'Manjit Sandhu' };

it('goes through the people of the pending review, and closes when nobody is left', async () => {
  calls.callGetPolicyPendingReviewDataApi.mockResolvedValue(review([known, simran, manjit]));
  calls.skipMemberPermanent.mockResolvedValue(reply(null));
  calls.familyReview.mockResolvedValue(reply([]));
  await openStack({ Kinvara: Host, ConfirmMember: undefined }, [{ name: 'Kinvara' }]);
  expect(screen.queryByText('Harleen Gill')).toBeNull();

  await act(async () => void fireEvent.press(screen.getByText('Simran Gill')));
  // The row goes with the reload, and the tick of the other one stays.
  calls.callGetPolicyPendingReviewDataApi.mockResolvedValue(review([known, { ...simran }]));
  await press('Remove Manjit Sandhu');
  expect(calls.skipMemberPermanent).toHaveBeenCalledWith('Manjit Sandhu');
  expect(screen.queryByText('Manjit Sandhu')).toBeNull();
  expect(close).not.toHaveBeenCalled();

  await act(async () => void fireEvent.press(screen.getAllByText('Add to Kinvara').at(-1)!));
  expect(openRoutes()).toEqual(['Kinvara', 'ConfirmMember']);
  expect(store.getState().staticData.filteredPolicyData).toEqual([simran]);
  expect(events.at(-1)).toMatchObject({
    name: 'Policy_verification_initiated',
    attributes: { Active_policy_count: 2, Inactive_policy_count: 1, Rejected_policy_count: 0, FM_auto_fetch_count: 1 },
  });

  await act(async () => navigationRef.goBack());
  close.mockClear();
  calls.callGetPolicyPendingReviewDataApi.mockResolvedValue(review([known]));
  await press('Remove Simran Gill');
  expect(close).toHaveBeenCalledTimes(1);
});
