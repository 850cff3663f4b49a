import type { PolicyPerson } from '../../src/api/types/policies';
import type { Account } from '../state';

/** The user and the family in the form in which policies name people. */
export const familyOf = ({ profile, members }: Account): PolicyPerson[] => [
  {
    fkFamilyMemberId: null,
    name: profile.fullName,
    relation: 'Self',
    dob: profile.dob,
    gender: profile.gender,
    photoLink: profile.profileImageUrl,
  },
  ...members.map(({ familyMemberId, name, relation, dob, photoLink }) => ({
    fkFamilyMemberId: familyMemberId,
    isFM: true,
    name,
    relation,
    dob,
    photoLink,
  })),
];

const isSame = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();

/** Ends the suggestion of a person who has joined the family, and gives them the policies that were found for them. */
export function endSuggestion(account: Account, familyMemberId: number, name: string, suggestedFMId: unknown) {
  const found =
    account.suggestedMembers.find((each) => String(each.suggestedFMId) === String(suggestedFMId)) ??
    account.suggestedMembers.find((each) => isSame(each.name, name));
  if (!found) return;
  account.suggestedMembers = account.suggestedMembers.filter((each) => each !== found);
  for (const policy of account.policies) {
    if (policy.foundFor === found.name) Object.assign(policy, { foundFor: undefined, familyMemberId });
    for (const person of [...(policy.insuredDetails ?? []), ...(policy.nomineeDetails ?? [])]) {
      const isKnown = person.fkFamilyMemberId !== undefined;
      if (!isKnown && isSame(person.name, found.name))
        Object.assign(person, { fkFamilyMemberId: familyMemberId, isFM: true });
    }
  }
}
