import { useEffect, useEffectEvent, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import type { PolicyState } from '@/api/types/policies';
import { sameId } from '@/common/ids';
import { sameMember } from '@/common/members';
import { latest } from '@/common/session';
import { action, type LandingType, store, useAppDispatch, useAppSelector } from '@/store';
import { getInsuredMembersAsyncAction } from '@/store/actions';
import { usePolicyReviewPendingDataHook } from '@/store/hooks';
import { usePolicySummary } from '@/ui/usePolicySummary';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { findPolicy, pendingOf, type ViewParams } from './findPolicy';

const { stateChange } = action.editCumViewPolicyAction;

const busy = { loading: true, hasError: false };
const idle = { loading: false, hasError: false };

/** Where the policy stands, and whether that is still on its way. */
function useSource(params: ViewParams) {
  const { landingType, familyMemberId, needsReviewIndex } = params;
  const isReview = landingType === 'needsReview';
  const summary = usePolicySummary(familyMemberId);
  const [review, reloadReview] = usePolicyReviewPendingDataHook();
  if (isReview) {
    const people = review.data?.familyReviewData;
    return {
      tree: pendingOf(people, needsReviewIndex),
      dataStatus: review,
      isReloading: review.reloadStatus.loading,
      retry: reloadReview,
    };
  }
  return {
    tree: landingType === 'verify' ? summary.data?.policyPending : summary.data,
    dataStatus: summary.dataStatus,
    isReloading: summary.reloadStatus.loading,
    retry: summary.retry,
  };
}

/**
 * Puts the policy of this screen into the record that all policy screens share, with whom it may insure. Returning from
 * another one it does so again: nothing is drawn, saved or deleted here but the screen's own policy.
 */
export function usePolicyRecord(params: ViewParams, policyState: PolicyState) {
  const { policyId, familyMemberId, categoryId, subCategoryId, displayType } = params;
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const { tree, dataStatus, isReloading, retry } = useSource(params);
  const [isFound, setIsFound] = useState(false);
  const [members, setMembers] = useState(idle);
  const [begin] = useState(latest);
  const isOwn = useAppSelector(
    ({ editCumViewPolicyState: record }) =>
      sameId(record.policyDetails.policyId, policyId) && sameMember(record.familyMemberId, familyMemberId),
  );
  const isReady = isFound && isOwn;
  const policy = isReady ? undefined : findPolicy(tree, params);
  const isMissing = !isReady && !policy && !dataStatus.loading && !dataStatus.hasError && !isReloading;

  const loadMembers = async () => {
    const isLatest = begin();
    const { policyNumber } = store.getState().editCumViewPolicyState.policyDetails;
    if (!policyNumber) return setMembers(idle);
    setMembers(busy);
    const hasError = await getInsuredMembersAsyncAction(policyNumber, policyState, 'viewPolicyFlow').then(
      () => false,
      () => true,
    );
    if (isLatest()) setMembers({ loading: false, hasError });
  };

  const take = useEffectEvent(() => {
    if (!policy) return;
    dispatch(
      stateChange({
        familyMemberId: familyMemberId ?? null,
        landingType: params.landingType as LandingType,
        displayType: displayType === 'edit' ? 'edit' : 'view',
        policyDetails: policy,
        backup: policy,
        unsure: [],
        categoryName: policy.category,
        subCategoryName: policy.subCategory,
        // Who else may be insured is asked by the policy's number, which not every policy has.
        insuredMemberDetailsList: policy.insuredDetails,
      }),
    );
    setIsFound(true);
    loadMembers();
  });
  const isDue = isFocused && !isReady && !!policy;
  useEffect(() => {
    if (isDue) take();
  }, [isDue]);

  const tell = useEffectEvent(() => {
    const isNamed = categoryId && subCategoryId && policyId;
    appNotification(
      'error',
      'Something went wrong!',
      isNamed ? 'Policy Data not found' : 'Parameter not passed correctly',
    );
  });
  const isLost = isFocused && isMissing;
  useEffect(() => {
    if (isLost) tell();
  }, [isLost]);

  const dataOfPolicy = { loading: !dataStatus.hasError && !isMissing, hasError: dataStatus.hasError || isMissing };
  return {
    /** The policy can be drawn and worked on. */
    isReady: isReady && !members.loading && !members.hasError,
    dataStatus: isReady ? members : dataOfPolicy,
    retry: () => void (isReady ? loadMembers() : retry()),
  };
}
