import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { callAddUpdatePolicyApi, callDeletePolicyApi, callVerifyPolicyApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { PolicyState } from '@/api/types/policies';
import { isUser, sameMember } from '@/common/members';
import { navigate } from '@/navigation/navigation';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { callTrackEvent } from '@/platform/analytics';
import { type LandingType, type PolicyDraft, store } from '@/store';
import { useBusy } from '@/ui/useBusy';
import { reloadPolicies } from '../reloadPolicies';
import type { ViewParams } from './findPolicy';

interface PolicyActionsOptions {
  params: ViewParams & { policyId: NonNullable<ViewParams['policyId']> };
  policyState: PolicyState;
  navigation: NativeStackNavigationProp<AddPolicyParamList, 'PolicyViewRouter'>;
  /** The screen's own way out. */
  leave: () => void;
}

const tellUpdate = ({ category, subCategory, planName, policyNumber }: PolicyDraft, status: unknown) =>
  callTrackEvent('Policy_details_updated', {
    Category_name: category,
    Subcategory_name: subCategory,
    Policy_plan_name: planName,
    Policy_number: policyNumber,
    Policy_status: status,
  });

/** Where the policies of the same person are listed. */
function openList(familyMemberId: ViewParams['familyMemberId']) {
  if (isUser(familyMemberId)) {
    navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } });
    return;
  }
  const family = store.getState().homeState.dashboardData?.familyPortfolio?.policyData;
  const member = family?.find((each) => sameMember(each.familyMemberId, familyMemberId));
  const { name = '', relation = '', profileUrl: profilePic = '' } = member ?? {};
  navigate('InsuranceNavigator', {
    screen: 'Policy',
    params: { categoryName: 'All', familyMemberId, userDetails: { name, relation, profilePic } },
  });
}

/** What ends the work on a policy: one at a time. A failure has been told by the call, and the answers stay. */
export function usePolicyActions({ params, policyState, navigation, leave }: PolicyActionsOptions) {
  const { policyId, familyMemberId } = params;
  const landingType = params.landingType as LandingType;
  const isReview = landingType === 'needsReview';
  const [isActing, run] = useBusy();
  const [kind, setKind] = useState<'save' | 'remove' | 'verify'>();

  const act = (next: typeof kind, call: () => Promise<unknown>, finish: () => void) =>
    run(async () => {
      setKind(next);
      const isDone = await call().then(
        () => true,
        () => false,
      );
      if (!isDone) return;
      reloadPolicies({ familyMemberId, landingType });
      finish();
    });

  const save = (policy: PolicyDraft) =>
    act(
      'save',
      () => callAddUpdatePolicyApi(policy, policyState, familyMemberId, isReview),
      () => {
        tellUpdate(policy, policy.status);
        appNotification('success', 'Changes saved');
        navigation.setParams({ displayType: 'view' });
      },
    );

  const remove = (policy: PolicyDraft) =>
    act(
      'remove',
      () => callDeletePolicyApi(policyId, policyState, familyMemberId, isReview),
      () => {
        if (landingType === 'verify' || isReview) return leave();
        // Nobody comes back to a policy that is gone.
        if (navigation.canGoBack()) navigation.goBack();
        openList(familyMemberId);
        tellUpdate(policy, 'Deleted');
      },
    );

  const verify = () => act('verify', () => callVerifyPolicyApi(policyId, familyMemberId), leave);

  return { running: isActing ? kind : undefined, save, remove, verify };
}
