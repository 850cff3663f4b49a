import type { AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { sameMember } from '@/common/members';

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
  owner === ALL ? policies : policies.filter((policy) => sameMember(policy.policyOwnerFamilyId, owner));

/** A sub-category's id. The policies without one are a kind of their own. */
type Kind = number | null;
const kindOf = ({ subCategoryId }: AccessKeyPolicy): Kind => subCategoryId ?? null;

export interface Chip {
  id: Kind;
  name: string;
}

/** The kinds of insurance of which there is something left to share, whatever their state. */
export function chipsOf(policies: AccessKeyPolicy[], isHidden: (policy: AccessKeyPolicy) => boolean): Chip[] {
  const left = policies.filter((policy) => policy.policyId && !isHidden(policy));
  const kinds = new Map<Kind, string>();
  for (const kind of left.map(kindOf)) {
    if (kinds.has(kind)) continue;
    const first = policies.find((policy) => kindOf(policy) === kind);
    kinds.set(kind, first?.subCategoryName || 'NA');
  }
  if (!left.length) return [];
  return [{ id: ALL, name: 'All policy' }, ...[...kinds].map(([id, name]) => ({ id, name }))];
}

interface Filters {
  owner: Owner;
  kind: Kind;
  isActive: boolean;
}

/** What passes the filters. Policies that are paid up can't be shared. */
export const shownOf = (policies: AccessKeyPolicy[], { owner, kind, isActive }: Filters) =>
  policiesOf(policies, owner).filter(
    (policy) => policy.policyStatus === (isActive ? 'inforce' : 'lapsed') && (kind === ALL || kindOf(policy) === kind),
  );

/** The rows of the list. A kind's name stands above its first policy, unless that one is hidden. */
export const rowsOf = (shown: AccessKeyPolicy[], isHidden: (policy: AccessKeyPolicy) => boolean) =>
  shown.flatMap((policy, index) => {
    const before = shown[index - 1];
    const isFirst = !before || kindOf(before) !== kindOf(policy);
    return isHidden(policy) ? [] : [{ policy, heading: isFirst ? policy.subCategoryName || 'NA' : undefined }];
  });
