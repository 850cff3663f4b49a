import type { CategoryPolicies, MotorDetails, Policy, PolicyPerson } from '@/api/types/policies';
import type { Id } from '@/common/records/values';
import { westernAmount } from '@/common/rules/amounts';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import type { LoggedPolicy } from '@/platform/events';

/** One policy as its screen shows it. While there is none to show, `policy` is empty. */
export interface PolicyView extends LoggedPolicy {
  policy: Partial<Policy>;
}

/** Links bring ids as texts. */
export const isPolicy = (id: Id | undefined) => {
  const wanted = Number.parseInt(String(id), 10);
  return ({ policyId }: { policyId: Id }) => Number(policyId) === wanted;
};

/** The policy with its category's and sub-category's names. If several sub-categories hold it, the last one counts. */
export const findPolicy = (categories: CategoryPolicies[] | null | undefined, id: Id | undefined) =>
  (categories ?? [])
    .flatMap(({ categoryName, subCategoryWiseData }) =>
      (subCategoryWiseData ?? []).map(({ subCategoryName, policyWiseData }) => ({
        categoryName,
        subCategoryName,
        policy: policyWiseData?.find(isPolicy(id)),
      })),
    )
    .findLast(({ policy }) => policy);

/** Sums come formatted, as in "₹ 1,50,000". A premium is formatted here, with western commas, and 0 gives no text. */
export const premiumText = (amount: number | undefined) => (amount ? `₹ ${westernAmount(amount)}` : '');

const coverLabel = ({ categoryName, subCategoryName }: PolicyView) => {
  if (categoryName === 'Life') return 'Sum Assured :';
  if (subCategoryName === 'Hospicash') return 'Daily cash allowance :';
  return categoryName === 'Motor' ? 'IDV :' : 'Sum Insured :';
};

export function coverOf(view: PolicyView): [label: string, value: string] {
  const { sumInsuredFormatted, motor } = view.policy;
  const sum =
    view.categoryName === 'Motor'
      ? Number(motor?.insuredDeclaredValue || 0) !== 0 && motor?.insuredDeclaredValueFormatted
      : sumInsuredFormatted;
  return [coverLabel(view), sum ? `₹ ${sum}` : 'N/A'];
}

export const planOf = ({ planName, motor }: Partial<Policy>, categoryName: string | undefined) =>
  categoryName === 'Motor' ? motor?.planType : planName;

export const vehicleOf = ({ updateMake: make, updateModel: model }: MotorDetails) =>
  getVehicleDisplayName({ make, model }).trim();

export const namesOf = (people: PolicyPerson[] | null | undefined) => (people ?? []).map(({ name }) => name || 'N/A');
