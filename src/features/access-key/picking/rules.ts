import type { AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';

/** Of the strip of owners. Null is the user, who is "all" elsewhere. */
export type Owner = Id | null;
export const ALL = 0;

export const isShared = ({ status }: AccessKeyPolicy) => status === 'Assigned';

/** Each id changes sides: out of the selection, or to its end. */
export const toggled = (selection: readonly Id[], ids: readonly Id[]) => [
  ...selection.filter((id) => !ids.includes(id)),
  ...new Set(ids.filter((id) => !selection.includes(id))),
];

export const policiesOf = (policies: AccessKeyPolicy[], owner: Owner) =>
  owner === ALL ? policies : policies.filter((policy) => (policy.policyOwnerFamilyId ?? null) === owner);

export interface Chip {
  id: number;
  name: string;
}

/** The kinds of insurance of which there is something left to share, whatever their state. */
export function chipsOf(policies: AccessKeyPolicy[], selection: readonly Id[]): Chip[] {
  const left = policies.filter(
    (policy) => policy.policyId && !(isShared(policy) && selection.includes(policy.policyId)),
  );
  const kinds = new Map<number, string>();
  for (const { subCategoryId } of left) {
    if (subCategoryId === undefined || kinds.has(subCategoryId)) continue;
    const first = policies.find((policy) => policy.subCategoryId === subCategoryId);
    kinds.set(subCategoryId, first?.subCategoryName || 'NA');
  }
  if (!left.length) return [];
  return [{ id: ALL, name: 'All policy' }, ...[...kinds].map(([id, name]) => ({ id, name }))];
}

interface Filters {
  owner: Owner;
  kind: number;
  isActive: boolean;
}

/** What passes the filters. Policies that are paid up can't be shared. */
export const shownOf = (policies: AccessKeyPolicy[], { owner, kind, isActive }: Filters) =>
  policiesOf(policies, owner).filter(
    ({ policyStatus, subCategoryId }) =>
      policyStatus === (isActive ? 'inforce' : 'lapsed') && (kind === ALL || subCategoryId === kind),
  );
