import type { PolicyPerson } from '@/api/types/policies';

/** The policyholder, who may stand anywhere in the list. */
export const holderOf = (members: PolicyPerson[]) =>
  members.find(({ isPrimaryInsured }) => isPrimaryInsured) ?? members[0];

/** People whom an import has found have no id yet, so the name counts too. */
export const isSamePerson = (a: PolicyPerson, b: PolicyPerson) =>
  String(a.fkFamilyMemberId ?? '') === String(b.fkFamilyMemberId ?? '') && a.name === b.name;

export const holds = (members: PolicyPerson[], person: PolicyPerson) =>
  members.some((member) => isSamePerson(member, person));

export const without = (members: PolicyPerson[], person: PolicyPerson) =>
  members.filter((member) => !isSamePerson(member, person));

/** The insured members after the policy has got another holder. The holder is always insured. */
export function withHolder(members: PolicyPerson[], holder: PolicyPerson): PolicyPerson[] {
  const all = holds(members, holder) ? members : [holder, ...members];
  return all.map((member) =>
    isSamePerson(member, holder)
      ? { ...member, isInsured: true, isPrimaryInsured: true }
      : { ...member, isPrimaryInsured: false },
  );
}
