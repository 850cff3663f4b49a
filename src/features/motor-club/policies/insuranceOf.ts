import type { VehiclePolicyRecord } from '@/api/types/motorClub';
import { vehicalPolicyActions } from '@/common/vehicles';

/** What a vehicle is insured with. What waits for the user's word doesn't take the place of a policy that has it. */
export function insuranceOf(policies: VehiclePolicyRecord[]) {
  const added = policies.filter(({ isUnAddedPolicy }) => !isUnAddedPolicy);
  return vehicalPolicyActions(added.length ? added : policies);
}
