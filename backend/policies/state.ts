import type { GroupPolicyRecord, Policy, PolicyState } from '../../src/api/types/policies';

/** A policy as it is kept. What follows from its insurer, its sub-category and the date is added when it is shown. */
export interface HeldPolicy extends Omit<Policy, 'insurerDetails'> {
  policyId: number;
  subCategoryId: number;
  state: PolicyState;
  /** In whose name it was found, while that person is neither the user nor a member. */
  foundFor?: string;
}

export interface PoliciesState {
  policies: HeldPolicy[];
  /** What an employer has taken out. */
  groupPolicies: GroupPolicyRecord[];
}

export const policies = (): PoliciesState => ({ policies: [], groupPolicies: [] });
