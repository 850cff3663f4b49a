import type { AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { sameMember } from '@/common/members';

/** Whose policies are listed: `ALL`, null for the user, or a member's id. */
export type Owner = Id | null;
export const ALL = 0;

export const isShared = ({ status }: AccessKeyPolicy) => status === 'Assigned';

/** Takes the ids that are selected out of the selection, and adds the others at its end. */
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

/** The kinds of insurance that still have a policy to share, active or not. */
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
