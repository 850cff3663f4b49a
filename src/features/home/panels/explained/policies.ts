import type { InsurerDetails, KnowYourPolicy, Policy } from '@/api/types/policies';
import { isMotorPolicy } from '@/common/rules/policies';

const order = ['Health', 'Life', 'Motor'];

const isExplained = ({ insurerDetails }: Policy) =>
  Boolean(insurerDetails?.knowYourPolicy || insurerDetails?.kypTemplateDataAvailable);

const sortByKnowYourPolicy = (a: Policy, b: Policy) => Number(isExplained(b)) - Number(isExplained(a));

const rank = ({ categoryName = '' }: Policy) => (order.includes(categoryName) ? order.indexOf(categoryName) : Infinity);

function sortByBrandOrder(a: Policy, b: Policy) {
  const [first, second] = [rank(a), rank(b)];
  return first === second ? 0 : first - second;
}

/** Every policy under the name of its category: first those that can be read about, and of them health first. */
export const explainedPolicies = (known: KnowYourPolicy | null | undefined) =>
  (known?.categoryWiseData ?? [])
    .flatMap(({ categoryName, subCategoryWiseData }) =>
      (subCategoryWiseData ?? []).flatMap(({ policyWiseData }) =>
        (policyWiseData ?? []).map((policy): Policy => ({ ...policy, categoryName })),
      ),
    )
    .sort((a, b) => sortByKnowYourPolicy(a, b) || sortByBrandOrder(a, b));

/** Whether the card of a policy opens its explanation. A vehicle's has no template. */
export const isReady = (policy: Policy) =>
  isMotorPolicy(policy) ? Boolean(policy.insurerDetails?.knowYourPolicy) : isExplained(policy);

/** What the card counts. Where there is a template, its counts are shown as they were sent. */
export function shownCounts(details: InsurerDetails | null | undefined) {
  if (details?.kypTemplateDataAvailable) {
    return { benefits: details.coverageCount ?? '', drawbacks: details.notCoverageCount ?? '' };
  }
  return { benefits: details?.benefitsCount ?? 0, drawbacks: details?.drawbacksCount ?? 0 };
}
