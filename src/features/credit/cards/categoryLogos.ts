import type { CardInsuranceBenefit } from '@/api/types/creditCards';

/** One logo for each kind of insurance: at the place of its first benefit, with the picture of its last. */
export function getUniqueCategoryLogos(insurance: readonly (CardInsuranceBenefit | null)[] | null | undefined) {
  if (!Array.isArray(insurance)) return [];
  const logos = new Map<string, string>();
  for (const benefit of insurance) {
    if (benefit?.categoryName && benefit.categoryLogoSummary) {
      logos.set(benefit.categoryName, benefit.categoryLogoSummary);
    }
  }
  return [...logos.values()];
}
