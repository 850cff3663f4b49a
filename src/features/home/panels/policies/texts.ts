import type { GroupPolicyData, Policy } from '@/api/types/policies';
import { convertDate, isMotorPolicy } from '@/common/rules/policies';
import type { SavedHomeModel } from '../../topFeatures/table';

/** A policy of the strip, under the names of its category. Group policies have the category 0. */
export type PolicyItem = Partial<Policy>;

const groupPolicies = (data: GroupPolicyData | null | undefined) =>
  (data?.productTypeWiseData ?? []).flatMap(({ productType, productTypeDisplayName, policyWiseData }) =>
    (policyWiseData ?? []).map(
      (policy): PolicyItem => ({
        productType,
        ...policy,
        categoryName: productTypeDisplayName,
        subCategoryName: productTypeDisplayName,
        categoryId: 0,
      }),
    ),
  );

/** The user's own policies in the server's order, and after them those that come from an employer. */
export function policyItemsOf(portfolio: NonNullable<SavedHomeModel>['selfPortfolio']) {
  if (!portfolio?.showPolicyCards) return [];
  const own = (portfolio.categoryWiseData ?? []).flatMap(({ categoryName, categoryId, subCategoryWiseData }) =>
    (subCategoryWiseData ?? []).flatMap(({ subCategoryName, subCategoryId, policyWiseData }) =>
      (policyWiseData ?? []).map(
        (policy): PolicyItem => ({ ...policy, categoryName, categoryId, subCategoryName, subCategoryId }),
      ),
    ),
  );
  return [...own, ...groupPolicies(portfolio.groupPolicyData)];
}

/** The server's words for a state, such as "paid_up". The card gives each its capital letter. */
export const statusText = ({ status, policyStatus }: PolicyItem) => (status || policyStatus || '').replace(/_/g, ' ');

const groupCover = ['GROUP_HEALTH', 'GROUP_PERSONAL_ACCIDENT'];

const sumLabel = ({ categoryId, subCategoryName }: PolicyItem) => {
  if (categoryId === 2) return 'Sum Insured';
  return categoryId !== 1 && subCategoryName === 'Hospicash' ? 'Daily cash allowance' : 'Sum Assured';
};

/** What the card of a policy says. */
export function policyTexts(item: PolicyItem) {
  const isMotor = isMotorPolicy(item);
  const plan = (isMotor ? item.motor?.planType : item.planName) || 'N/A';

  if (item.policyId && (!item.categoryId || item.isGroupPolicy)) {
    return {
      insurer: item.corporateName,
      logo: item.corporateLogo,
      plan,
      rows: [
        [
          groupCover.includes(item.productType ?? '') ? 'Sum Insured' : 'Sum Assured',
          String(item.sumInsuredFormatted || item.sumInsured || ''),
        ],
        ['Policy number', item.policyNumber ?? ''],
        ['Start date', convertDate(item.startDate)],
      ],
    };
  }

  return {
    insurer: item.insurerDetails?.name,
    logo: item.insurerDetails?.logo,
    plan,
    rows: [
      isMotor
        ? ['IDV', `₹ ${item.motor?.insuredDeclaredValue ?? ''}`]
        : [sumLabel(item), `₹ ${item.sumInsuredFormatted ?? ''}`],
      ['Premium', `₹ ${item.premiumFormatted ?? ''}/-`],
      ['Expires on', convertDate(item.endDate)],
    ],
  };
}

/** The vehicle itself where there is a picture of it. */
export const pictureOf = (item: PolicyItem) =>
  (isMotorPolicy(item) && (item.motor?.homePageModelImageUrl || item.motor?.modelImageUrl)) || item.homePageLogo;
