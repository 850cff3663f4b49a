import type { VehicleRecord } from '@/api/types/motorClub';
import { memberIdOf } from '@/common/members';
import { store } from '@/store';
import { manualPolicyMappingAfterAddUpdateAsyncAction, reloadVehicles, savePolicyAsyncAction } from '@/store/actions';

/** Saves the policy that the form holds for a vehicle, and links the two. It rejects if either fails, which has been told. */
export async function saveVehiclePolicy({ id: vehicleId }: VehicleRecord) {
  const { policyDetails } = store.getState().addPolicyState;
  const familyMemberId = memberIdOf(policyDetails.insuredDetails?.[0] ?? {}) || undefined;
  const policyId = await savePolicyAsyncAction(policyDetails, familyMemberId);
  await manualPolicyMappingAfterAddUpdateAsyncAction({ policyId, vehicleId, familyMemberId });
  reloadVehicles();
}
