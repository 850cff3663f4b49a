import type { FamilyReviewEntry, VerifiedMember } from '../../src/api/types/familyReview';
import { familyOf } from '../familyMembers/rules';
import { byCategory, pendingSummary, verifiedPoliciesOf } from '../policies/rules';
import type { HeldPolicy } from '../policies/state';
import type { ImportRun } from '../policyImports/state';
import type { Account } from '../state';

/** The people to whom found policies may belong, each with the policies to be confirmed. */
export function reviewOf(account: Account, pending: HeldPolicy[]): FamilyReviewEntry[] {
  const entryOf = (person: Omit<FamilyReviewEntry, 'policyCount' | 'policyPending'>, theirs: HeldPolicy[]) => ({
    ...person,
    policyCount: theirs.length,
    policyPending: theirs.length ? pendingSummary(account, theirs) : null,
  });

  // People who are in the family already aren't suggested as new members.
  const known = [{ familyMemberId: null, name: account.profile.fullName ?? '', relation: 'Self' }, ...account.members]
    .map(({ familyMemberId, name, relation }) =>
      entryOf(
        { familyMemberId, name, relation, skipMember: true },
        pending.filter((policy) => !policy.foundFor && (policy.familyMemberId ?? null) === familyMemberId),
      ),
    )
    .filter((entry) => entry.policyCount);

  const suggested = account.suggestedMembers.map(({ skipCount, ...person }) =>
    entryOf(
      { familyMemberId: null, ...person },
      pending.filter((policy) => policy.foundFor === person.name),
    ),
  );
  return [...known, ...suggested];
}

/** The people whose policies an import has added without any action. */
export function filedBy({ addedIds = [] }: ImportRun, account: Account): VerifiedMember[] {
  const filed = verifiedPoliciesOf(account).filter(({ policyId }) => addedIds.includes(Number(policyId)));
  return familyOf(account).flatMap(({ fkFamilyMemberId = null, name }) => {
    const theirs = filed.filter((policy) => (policy.familyMemberId ?? null) === fkFamilyMemberId);
    if (!theirs.length) return [];
    return { familyMemberId: fkFamilyMemberId, name, policyCount: theirs.length, categoryWiseData: byCategory(theirs) };
  });
}
