import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import {
  callAddUpdatePolicyApi,
  callDeletePolicyApi,
  callGetInsuredMemberDetailsApi,
  callVerifyPolicyApi,
} from '@/api';
import { appNotification } from '@/api/appNotification';
import type { PolicyState } from '@/api/types/policies';
import { sameId } from '@/common/ids';
import { isUser, sameMember } from '@/common/members';
import { turns } from '@/common/turns';
import { navigate } from '@/navigation/navigation';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { callTrackEvent } from '@/platform/analytics';
import { action, isGone, type LandingType, type PolicyDraft, store } from '@/store';
import { asForm, getPDMSSummaryAsyncAction, reloadPolicies } from '@/store/actions';
import { recover } from '@/store/actions/recover';
import { useBusy } from '@/ui/useBusy';
import { findPolicy, type ViewParams } from './findPolicy';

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

/** The server's latest record of the policy, with the fields that the user has changed. */
async function withChanges(policy: PolicyDraft, policyState: PolicyState): Promise<PolicyDraft> {
  const { backup, unsure } = store.getState().editCumViewPolicyState;
  const { policyId, policyNumber } = backup;
  // After a lost answer, a field that the user has changed back is a change too.
  const changes = Object.entries(policy).filter(([name, value]) => value !== backup[name] || unsure.includes(name));
  store.dispatch(stateChange({ unsure: changes.map(([name]) => name) }));
  const reply = policyNumber ? await callGetInsuredMemberDetailsApi({ policyNumber }, policyState) : undefined;
  const held = reply?.data.data?.policyWiseData;
  // Two policies may have the same number.
  if (!held || !sameId(held.policyId, policyId)) return policy;
  return { ...policy, ...asForm(held, policy), ...Object.fromEntries(changes) };
}

/** Whether the policy was deleted although the answer was lost. */
async function isLeftOut(params: ViewParams) {
  const { familyMemberId, landingType } = params;
  const reply = await getPDMSSummaryAsyncAction({ familyMemberId, landingType: landingType as LandingType });
  const found = reply.data.data;
  if (Array.isArray(found)) return isGone(found, ({ policyPending }) => !!findPolicy(policyPending, params));
  return !!found?.categoryWiseData && !findPolicy(found, params) && !findPolicy(found.policyPending, params);
}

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

/** A link may open the same policy a second time while the first page still saves. */
const inTurn = turns();

/** Saves, deletes or verifies a policy, one at a time. After a failure, which the call shows, the answers stay. */
export function usePolicyActions({ params, policyState, navigation, leave }: PolicyActionsOptions) {
  const { policyId, familyMemberId } = params;
  const landingType = params.landingType as LandingType;
  const isReview = landingType === 'needsReview';
  /** A policy of the portfolio, not one that an import has found. */
  const isListed = landingType !== 'verify' && !isReview;
  const [isActing, run] = useBusy();
  const [kind, setKind] = useState<'save' | 'remove' | 'verify'>();

  const act = (next: typeof kind, call: () => Promise<unknown>, then: Parameters<typeof run>[1]) => {
    if (!isActing) setKind(next);
    // After a failure too: the change may have been made all the same, or on another phone.
    const reload = () => reloadPolicies({ familyMemberId, landingType });
    return run(() => call().finally(reload), then);
  };

  const save = (policy: PolicyDraft) => {
    const call = async () => {
      const policyDetails = await withChanges(policy, policyState);
      await callAddUpdatePolicyApi(policyDetails, policyState, familyMemberId, isReview);
      // Another policy may be open by now.
      if (store.getState().editCumViewPolicyState.policyDetails === policy) {
        store.dispatch(stateChange({ policyDetails, backup: policyDetails, unsure: [] }));
      }
      logUpdate(policy, policy.status);
      appNotification('success', 'Changes saved');
    };
    return act('save', () => inTurn(call), { show: () => navigation.setParams({ displayType: 'view' }) });
  };

  const remove = (policy: PolicyDraft) => {
    const call = async () => {
      const sent = callDeletePolicyApi(policyId, policyState, familyMemberId, isReview);
      await recover(sent, () => isLeftOut(params));
      // The next screen lists the policies without this one.
      await getPDMSSummaryAsyncAction({ familyMemberId, landingType }).catch(() => undefined);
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
