import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { callAddUpdatePolicyApi, callDeletePolicyApi, callVerifyPolicyApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { PolicyState } from '@/api/types/policies';
import { sameId } from '@/common/ids';
import { isUser, sameMember } from '@/common/members';
import { turns } from '@/common/turns';
import { navigate } from '@/navigation/navigation';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { callTrackEvent } from '@/platform/analytics';
import { action, isGone, type LandingType, type PolicyDraft, store } from '@/store';
import { loadPolicies, overStored, reloadPolicies, stillFound } from '@/store/actions';
import { recover } from '@/store/actions/recover';
import { useBusy } from '@/ui/useBusy';
import type { ViewParams } from './findPolicy';

const { stateChange } = action.editCumViewPolicyAction;

interface PolicyActionsOptions {
  params: ViewParams & { policyId: NonNullable<ViewParams['policyId']> };
  policyState: PolicyState;
  navigation: NativeStackNavigationProp<AddPolicyParamList, 'PolicyViewRouter'>;
  /** The screen's own way out. */
  leave: () => void;
}

const logUpdate = ({ category, subCategory, planName, policyNumber }: PolicyDraft, status: unknown) =>
  callTrackEvent('Policy_details_updated', {
    Category_name: category,
    Subcategory_name: subCategory,
    Policy_plan_name: planName,
    Policy_number: policyNumber,
    Policy_status: status,
  });

/** Opens the list of this person's policies, above the portfolio alone. */
function openList(familyMemberId: ViewParams['familyMemberId']) {
  const isOwn = isUser(familyMemberId);
  navigate('Dashboard', { screen: 'Portfolio', params: { selected: isOwn ? 'MyPortfolio' : 'Family' } });
  if (isOwn) return;
  const family = store.getState().homeState.dashboardData?.familyPortfolio?.policyData;
  const member = family?.find((each) => sameMember(each.familyMemberId, familyMemberId));
  const { name = '', relation = '', profileUrl: profilePic = '' } = member ?? {};
  navigate('InsuranceNavigator', {
    screen: 'Policy',
    params: { categoryName: 'All', familyMemberId, userDetails: { name, relation, profilePic } },
  });
}

/** Saves, deletes or verifies a policy, one at a time. After a failure, which the call shows, the answers stay. */
export function usePolicyActions({ params, policyState, navigation, leave }: PolicyActionsOptions) {
  const { policyId, familyMemberId } = params;
  const landingType = params.landingType as LandingType;
  const place = { familyMemberId, landingType };
  const isReview = landingType === 'needsReview';
  /** A policy of the portfolio, not one that an import has found. */
  const isListed = landingType !== 'verify' && !isReview;
  /** A link may open the same policy a second time while the first page still saves. */
  const inTurn = turns(`policy ${policyId}`);
  const [isActing, run] = useBusy();
  const [kind, setKind] = useState<'save' | 'remove' | 'verify'>();

  const act = (next: typeof kind, call: () => Promise<unknown>, then: Parameters<typeof run>[1]) => {
    if (!isActing) setKind(next);
    // After a failure too: the change may have been made all the same, or on another phone.
    const reload = () => reloadPolicies(place);
    return run(() => call().finally(reload), then);
  };

  const save = (policy: PolicyDraft) => {
    const owner = familyMemberId ?? policy.familyMemberId;
    const call = () => {
      const layOver = overStored('viewPolicyFlow', policy);
      return inTurn(async () => {
        const found = isListed ? undefined : await layOver(place);
        // Another phone may have added a found policy to its owner's portfolio.
        const policyDetails = found ?? (await layOver({ familyMemberId: owner }));
        if (!policyDetails) {
          // Deleted or given to somebody else on another phone: the save would bring it back here.
          appNotification('error', 'Something went wrong!', 'Policy Data not found');
          return Promise.reject();
        }
        await (found
          ? callAddUpdatePolicyApi(found, policyState, familyMemberId, isReview)
          : callAddUpdatePolicyApi(policyDetails, 'Verified', owner));
        // Another policy may be open by now.
        if (store.getState().editCumViewPolicyState.policyDetails === policy) {
          store.dispatch(stateChange({ policyDetails, seen: [policyDetails] }));
        }
        logUpdate(policy, policy.status);
        appNotification('success', 'Changes saved');
      });
    };
    return act('save', call, { show: () => navigation.setParams({ displayType: 'view' }) });
  };

  const remove = (policy: PolicyDraft) => {
    const call = async () => {
      if (!isListed && !(await stillFound([policyId], place)).length) return;
      const sent = callDeletePolicyApi(policyId, policyState, familyMemberId, isReview);
      await recover(sent, async () => isGone(await loadPolicies(place), (each) => sameId(each.policyId, policyId)));
      // The next screen lists the policies without this one.
      await loadPolicies(place).catch(() => undefined);
      appNotification('success', 'Policy Deleted Successfully', '');
      if (isListed) logUpdate(policy, 'Deleted');
    };
    const leaveForList = () => {
      if (!isListed) return leave();
      // "Back" must not lead to a deleted policy.
      if (navigation.canGoBack()) navigation.goBack();
      openList(familyMemberId);
    };
    return act('remove', call, { leave: leaveForList });
  };

  const verify = () => act('verify', () => callVerifyPolicyApi(policyId, familyMemberId), { leave });

  return { running: isActing ? kind : undefined, save, remove, verify };
}
