import type { Policy } from '../records/policies';
import { inputFormatter } from './formatting';

/** An amount may come as a number, or as a text that is shown as it is. */
export const moneyText = (amount: number | string | null | undefined) =>
  typeof amount === 'number'
    ? String(inputFormatter({ displayFormatType: 'LOCAL_NUMBER', value: amount }, 'display'))
    : (amount ?? '');

export function coverLabel(categoryName: string | undefined, subCategoryName: string | undefined) {
  if (subCategoryName === 'Hospicash') return 'Daily cash allowance';
  if (categoryName === 'Life') return 'Sum Assured';
  return categoryName === 'Motor' ? 'IDV' : 'Sum Insured';
}

/** A policy's cover, premium and term. The names are those of its place in the list. */
export function policyFigures(policy: Policy, categoryName: string | undefined, subCategoryName: string | undefined) {
  const cover = categoryName === 'Motor' ? policy.motor?.insuredDeclaredValueFormatted : policy.sumInsuredFormatted;
  return {
    cover: [coverLabel(categoryName, subCategoryName), cover ? `₹ ${cover}` : 'N/A'],
    premium: ['Premium', policy.premiumFormatted ? `₹ ${policy.premiumFormatted}/-` : 'N/A'],
    term: String(policy.policyTerm || 'N/A'),
  } as const;
}
