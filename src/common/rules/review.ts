import type { CategoryPolicies, Policy, PolicyPending } from '../records/policies';

const ACTIVE = ['active', 'inforce', 'paid_up'];
const INACTIVE = ['in_active', 'surrendered', 'lapsed', 'discontinued'];

type Tree = { categoryWiseData?: CategoryPolicies[] | null } | null | undefined;

/** All policies of a summary, in its order. */
export const policiesOf = (tree: Tree): Policy[] =>
  (tree?.categoryWiseData ?? [])
    .flatMap(({ subCategoryWiseData }) => subCategoryWiseData ?? [])
    .flatMap(({ policyWiseData }) => policyWiseData ?? []);

export const isActive = ({ status = '' }: Pick<Policy, 'status'>) => ACTIVE.includes(status);
export const hasEnded = ({ status = '' }: Pick<Policy, 'status'>) => INACTIVE.includes(status);

/** The people with policies that wait for the user. */
export const withPending = <Person extends { policyPending?: unknown }>(people: Person[] | null | undefined) =>
  people?.filter(({ policyPending }) => !!policyPending) ?? [];

/** The attributes of a review's events. */
export function reviewCounts(
  pending: PolicyPending | null | undefined,
  people: { policyPending?: unknown }[] | null | undefined,
) {
  const policies = policiesOf(pending);
  return {
    Active_policy_count: policies.filter(isActive).length,
    Inactive_policy_count: policies.filter(hasEnded).length,
    Rejected_policy_count: pending?.rejectedData?.details?.length ?? 0,
    Need_review_policy_count: withPending(people).length,
  };
}
