import { callAddUpdatePolicyApi } from '@/api';
import { memberIdOf } from '@/common/members';
import { action, store } from '@/store';
import { manualPolicyMappingAfterAddUpdateAsyncAction } from '@/store/actions';

const { addPolicyAction, motorAction } = action;

/** The vehicle's cards, which tell of its insurance too, are out of date. */
export const reloadVehicles = () => store.dispatch(motorAction.stateChange({ lastAllMotorLoaded: 0 }));

/**
 * Saves the policy that the form holds, and links it to its vehicle. It rejects if either fails, which has been told. The
 * answers have to stay as they are until then.
 */
export async function saveVehiclePolicy() {
  const { policyDetails, vehicleDetails } = store.getState().addPolicyState;
  const familyMemberId = memberIdOf(policyDetails.insuredDetails?.[0] ?? {}) || undefined;
  const reply = await callAddUpdatePolicyApi(policyDetails, 'Verified', familyMemberId);
  const policyId = reply.data?.data?.policyId;
  if (!policyId || !vehicleDetails) throw new Error('A saved policy lacks its id or its vehicle');
  // If the link fails, the next try changes this policy and adds no second one. Another form may have begun meanwhile.
  if (store.getState().addPolicyState.policyDetails === policyDetails) {
    store.dispatch(addPolicyAction.savePolicyDetailsChange({ data: { policyId } }));
  }
  await manualPolicyMappingAfterAddUpdateAsyncAction({ policyId, vehicleId: vehicleDetails.id, familyMemberId });
  reloadVehicles();
}
