import { useState } from 'react';
import { getdeleteBulkPolicy } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/common/records/values';
import { leaveScreen } from '@/navigation/navigation';
import { familyReviewApi, isGone, isMade, showRefusal, useAppDispatch } from '@/store';
import { loadPolicies, reloadPolicies, stillFound } from '@/store/actions';
import { usePolicyReviewPendingDataHook } from '@/store/hooks';
import { useBusy } from '@/ui/useBusy';
import { useLeadOn } from '@/ui/useLeadOn';
import { listedPolicies } from '../listedPolicies';

const place = { landingType: 'needsReview' } as const;

/** The policies found for one person, and the user's selection. At first all of them are selected. */
export function useReview(name: string | undefined) {
  const dispatch = useAppDispatch();
  const [
    {
      data,
      lastLoaded,
      reloadStatus: { hasError },
    },
    retry,
  ] = usePolicyReviewPendingDataHook();
  const entry = data.familyReviewData?.find((person) => person.name === name);
  const items = listedPolicies(entry?.policyPending);
  const ids = items.map(({ policy }) => policy.policyId);

  const [picked, setPicked] = useState<Id[]>();
  if (!picked && ids.length) setPicked(ids);
  // Policies that were deleted or assigned since are no longer in the list.
  const selection = ids.filter((id) => picked?.includes(id));

  const [isDeleting, run] = useBusy();
  const isFresh = lastLoaded > 0;
  useLeadOn(!isDeleting && isFresh && !entry?.policyCount, leaveScreen);

  const toggle = (id: Id) =>
    setPicked((before = []) => (before.includes(id) ? before.filter((each) => each !== id) : [...before, id]));

  async function deleteSelected() {
    const policyIds = await stillFound(selection, place);
    if (!policyIds.length) return void reloadPolicies();
    const reply = await getdeleteBulkPolicy({ policyIds });
    // Also after a failure: the policies may have been deleted all the same, or on another phone.
    reloadPolicies();
    const areGone = async () => isGone(await loadPolicies(place), ({ policyId }) => policyIds.includes(policyId));
    if (!(await isMade(reply, areGone, showRefusal))) return Promise.reject(reply);
    appNotification('success', 'Success', 'Deleted Successfully');
    return dispatch(familyReviewApi());
  }

  return {
    entry,
    items,
    selection,
    /** Whether the list is up to date. Before that, nothing can be sent. */
    isFresh,
    dataStatus: { loading: !hasError, hasError },
    retry,
    isDeleting,
    selectAll: () => setPicked(ids),
    unselectAll: () => setPicked([]),
    // The function stays the same, so that a tick redraws only one card.
    toggle,
    remove: () =>
      run(deleteSelected, { show: () => setPicked([]), lead: (left) => left?.status === 200 && leaveScreen() }),
  };
}
