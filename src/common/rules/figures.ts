import type { Policy } from '../records/policies';
import { inputFormatter } from './formatting';

/** An amount may come as a number, or as a text that is shown as it is. */
export const moneyText = (amount: number | string | null | undefined) =>
  typeof amount === 'number'
    ? String(inputFormatter({ displayFormatType: 'LOCAL_NUMBER', value: amount }, 'display'))
    : (amount ?? '');

export function coverLabel(categoryName: string | undefined, subCategoryName?: string) {
  if (subCategoryName === 'Hospicash') return 'Daily cash allowance';
  if (categoryName === 'Life') return 'Sum Assured';
  return categoryName === 'Motor' ? 'IDV' : 'Sum Insured';
}

/** A policy's cover, premium and term. Without a `subCategoryName` the cover is called as in the whole category. */
export function policyFigures(policy: Policy, categoryName: string | undefined, subCategoryName?: string) {
  const cover = categoryName === 'Motor' ? policy.motor?.insuredDeclaredValueFormatted : policy.sumInsuredFormatted;
  return {
    cover: [coverLabel(categoryName, subCategoryName), cover ? `₹ ${cover}` : 'N/A'],
    premium: ['Premium', policy.premiumFormatted ? `₹ ${policy.premiumFormatted}/-` : 'N/A'],
    term: String(policy.policyTerm || 'N/A'),
  } as const;
}
