import type { VehicleRecord } from '@/api/types/motorClub';
import { memberIdOf } from '@/common/members';
import { store } from '@/store';
import { manualPolicyMappingAfterAddUpdateAsyncAction, reloadVehicles, savePolicyAsyncAction } from '@/store/actions';

/**
 * Saves the form's policy and links it to the vehicle. Rejects if either fails, after the user has seen why. If another
 * phone has deleted the vehicle, the policy is only in the portfolio: then it returns its place there.
 */
export async function saveVehiclePolicy({ id: vehicleId }: VehicleRecord) {
  const { policyDetails } = store.getState().addPolicyState;
  const familyMemberId = memberIdOf(policyDetails.insuredDetails?.[0] ?? {}) || undefined;
  const policyId = await savePolicyAsyncAction(policyDetails, familyMemberId);
  const isLinked = await manualPolicyMappingAfterAddUpdateAsyncAction({ policyId, vehicleId, familyMemberId });
  reloadVehicles();
  return isLinked ? undefined : { policyId, familyMemberId };
}
