import type { CatalogCategory, CategoryTotal, PendingSyncCard, PolicySummary } from '@/common/records/policies';
import { amountText } from '@/common/rules/amounts';

/** A missing list or count never counts as empty. */
const isEmptyList = (list: unknown[] | null | undefined) => list?.length === 0;

/** Whether a linked mailbox turned out to hold no policies. */
export function hasBareMailbox(summary: PolicySummary | null) {
  const found = summary?.policyPending?.emailIdNoEmailsFound;
  return Array.isArray(found) ? found.length > 0 : !!found;
}

/** What the user has: nothing at all, only what is still on its way, or a portfolio. */
export function stateOf(summary: PolicySummary | null): 'empty' | 'building' | 'portfolio' {
  const totals = summary?.aggregationSummary;
  if (totals?.activePolicyCount !== 0 || summary?.groupPolicyData !== null) return 'portfolio';
  const sources = summary.policyPending?.sourceWiseData;
  if (sources?.length) return 'building';
  return isEmptyList(sources) && !hasBareMailbox(summary) && !totals.upcomingPolicyCount ? 'empty' : 'portfolio';
}

/** Nothing was ever added, so that the next policy is the first. */
export const isNew = (summary: PolicySummary | null) =>
  isEmptyList(summary?.policyPending?.sourceWiseData) &&
  summary?.aggregationSummary?.inActivePolicyCount === 0 &&
  !hasBareMailbox(summary);

const zeros = ['0', '0.0', '0.00'];
const isZero = (amount: number | string | undefined) => zeros.includes(String(amount));

/** Whether the line in the header shows a category. An employer's cover is shown whatever its amounts. */
export function isInTicker({ category, premium, sumInsured, insuredDeclaredValue }: CategoryTotal) {
  if (!category) return false;
  if (category === 'Group Health' || category === 'Group Term') return true;
  if (category === 'Motor' && String(insuredDeclaredValue) === '0') return false;
  return String(insuredDeclaredValue) !== '0.0' && !isZero(premium) && !isZero(sumInsured);
}

export const coverOf = ({ category, insuredDeclaredValue, sumInsured }: CategoryTotal) =>
  category === 'Motor' ? insuredDeclaredValue : sumInsured;

export interface Cover {
  category: string;
  logo: string | undefined;
  /** Without an amount, the tile offers to add a cover. */
  amount?: string;
}

/** The whole rupees up to the first comma: enough to see whether there is any cover. */
const read = (amount: number | string) => Math.trunc(Number.parseFloat(String(amount)));

/** A member's cover by category, then the categories in which there is none. */
export function coversOf(totals: CategoryTotal[], categories: CatalogCategory[]): Cover[] {
  const held = new Set<string>();
  const covers = totals.flatMap((total): Cover[] => {
    const { category, detailPageLogo: logo } = total;
    const cover = coverOf(total);
    if (!category || cover === undefined || cover === null || cover === '') return [];
    const isHeld = read(cover) > 0;
    if (isHeld) held.add(category);
    if (category === 'Motor') {
      if (cover === 0 || cover === '0.0') return [];
      return [{ category, logo, amount: typeof cover === 'number' ? amountText(cover) : cover }];
    }
    if (read(cover) === 0) return [];
    return [{ category, logo, amount: isHeld ? String(cover) : undefined }];
  });
  const others = categories.filter(({ name }) => !held.has(name));
  return [...covers, ...others.map(({ name, detailPageLogo }) => ({ category: name, logo: detailPageLogo }))];
}

/** The imports to show. One that has ended without any policy, found or rejected, is left out. */
export const syncCardsOf = (summary: PolicySummary | null): PendingSyncCard[] =>
  (summary?.policyPending?.carouselData ?? []).filter(
    ({ type, policyAddedToVerify, policyRejected }) =>
      type !== 'Verify' || Number(policyAddedToVerify) > 0 || Number(policyRejected) > 0,
  );
