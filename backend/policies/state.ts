import type { GroupPolicyRecord, Policy, PolicyState } from '../../src/api/types/policies';

/** A stored policy. Facts that follow from its insurer, its sub-category and the date are added when it is shown. */
export interface HeldPolicy extends Omit<Policy, 'insurerDetails'> {
  policyId: number;
  subCategoryId: number;
  state: PolicyState;
  /** The person in whose name it was found, while they are neither the user nor a member. */
  foundFor?: string;
}

export interface PoliciesState {
  policies: HeldPolicy[];
  /** The policies that an employer has taken out. */
  groupPolicies: GroupPolicyRecord[];
}

export const policies = (): PoliciesState => ({ policies: [], groupPolicies: [] });
