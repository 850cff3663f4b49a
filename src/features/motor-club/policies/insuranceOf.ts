import type { VehiclePolicyRecord } from '@/api/types/motorClub';
import { vehicalPolicyActions } from '@/common/vehicles';

/** A vehicle's insurance. A found policy counts only if the user has added none. */
export function insuranceOf(policies: VehiclePolicyRecord[]) {
  const added = policies.filter(({ isUnAddedPolicy }) => !isUnAddedPolicy);
  return vehicalPolicyActions(added.length ? added : policies);
}
