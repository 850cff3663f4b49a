import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import type { PolicyState } from '@/api/types/policies';
import { sameId } from '@/common/ids';
import { inTime } from '@/common/inTime';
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

/** The summary that holds the policy, and whether it is still loading. */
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
 * Puts this screen's policy into the store's form, which all policy screens share, with the people whom it may insure.
 * It does so again when the user comes back from another policy, with what was typed here. So a screen only shows, saves
 * and deletes its own.
 */
export function usePolicyRecord(params: ViewParams, policyState: PolicyState) {
  const { policyId, familyMemberId, categoryId, subCategoryId, displayType } = params;
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const { tree, dataStatus, isReloading, retry } = useSource(params);
  const [isFound, setIsFound] = useState(false);
  const [members, setMembers] = useState(idle);
  const [begin] = useState(latest);
  const own = useAppSelector(({ editCumViewPolicyState: record }) => {
    const isOwn = sameId(record.policyDetails.policyId, policyId) && sameMember(record.familyMemberId, familyMemberId);
    return isOwn ? record : undefined;
  });
  const latestOwn = useRef(own);
  useEffect(() => {
    if (own) latestOwn.current = own;
  }, [own]);
  const isReady = isFound && !!own;
  const policy = isReady ? undefined : findPolicy(tree, params);
  const isMissing = !isReady && !policy && !dataStatus.loading && !dataStatus.hasError && !isReloading;

  const loadMembers = async () => {
    const isLatest = begin();
    const { policyNumber } = store.getState().editCumViewPolicyState.policyDetails;
    if (!policyNumber) return setMembers(idle);
    setMembers(busy);
    await inTime(getInsuredMembersAsyncAction(policyNumber, policyState, 'viewPolicyFlow'), (reply) => {
      if (isLatest()) setMembers({ loading: false, hasError: !reply });
    });
  };

  const take = useEffectEvent(() => {
    if (!policy) return;
    const typed = latestOwn.current;
    if (isFound && typed && typed.policyDetails !== typed.seen[0]) {
      dispatch(stateChange(typed));
      return;
    }
    dispatch(
      stateChange({
        familyMemberId: familyMemberId ?? null,
        landingType: params.landingType as LandingType,
        displayType: displayType === 'edit' ? 'edit' : 'view',
        policyDetails: policy,
        seen: [policy],
        categoryName: policy.category,
        subCategoryName: policy.subCategory,
        // The server knows who else may be insured, but only for a policy with a number.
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

  const showMissing = useEffectEvent(() => {
    const isNamed = categoryId && subCategoryId && policyId;
    appNotification(
      'error',
      'Something went wrong!',
      isNamed ? 'Policy Data not found' : 'Parameter not passed correctly',
    );
  });
  const isLost = isFocused && isMissing;
  useEffect(() => {
    if (isLost) showMissing();
  }, [isLost]);

  const dataOfPolicy = { loading: !dataStatus.hasError && !isMissing, hasError: dataStatus.hasError || isMissing };
  return {
    /** The policy can be shown and edited. */
    isReady: isReady && !members.loading && !members.hasError,
    dataStatus: isReady ? members : dataOfPolicy,
    retry: () => void (isReady ? loadMembers() : retry()),
  };
}
