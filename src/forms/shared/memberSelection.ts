import { isUser, type MemberId, sameMember } from '@/common/members';

export interface Member {
  familyMemberId?: MemberId;
  name?: string;
  relation?: string;
  photoLink?: string | null;
}

/** One insured member of a policy, with all other fields that the server has sent. */
export interface InsuredEntry {
  fkFamilyMemberId?: MemberId;
  isFM?: boolean;
  isInsured?: boolean;
  isPrimaryInsured?: boolean;
  name?: string;
  photoLink?: string | null;
  relation?: string;
}

export const entryOf = (selection: InsuredEntry[], id: MemberId) =>
  selection.find(({ fkFamilyMemberId }) => sameMember(fkFamilyMemberId, id));

const newEntry = ({ familyMemberId, name, relation, photoLink }: Member): InsuredEntry => ({
  fkFamilyMemberId: isUser(familyMemberId) ? null : familyMemberId,
  isFM: !isUser(familyMemberId) && relation !== 'Self',
  isInsured: true,
  isPrimaryInsured: false,
  name,
  photoLink,
  relation,
});

const markFirst = (selection: InsuredEntry[]) =>
  selection.map((entry, index) => ({ ...entry, isPrimaryInsured: index === 0 }));

/** The selection after a tap on a member. At least one member stays selected. */
export function tapMember(selection: InsuredEntry[], member: Member, multiSelect: boolean) {
  const isSelected = !!entryOf(selection, member.familyMemberId);
  if (isSelected && selection.length === 1) return selection;
  if (!multiSelect) return markFirst([newEntry(member)]);
  if (!isSelected) {
    const all = [...selection, newEntry(member)];
    return markFirst(all.filter((entry) => entry === entryOf(all, entry.fkFamilyMemberId)));
  }
  const others = selection.filter(({ fkFamilyMemberId }) => !sameMember(fkFamilyMemberId, member.familyMemberId));
  return others.some(({ isPrimaryInsured }) => isPrimaryInsured) ? others : markFirst(others);
}

/** The member who owns the policy. If the policy no longer insures `current`, it moves to another one. */
export function holderOf(selection: InsuredEntry[], current: MemberId): MemberId {
  if (entryOf(selection, current)) return current;
  return (selection.find(({ isPrimaryInsured }) => isPrimaryInsured) ?? selection[0])?.fkFamilyMemberId;
}
