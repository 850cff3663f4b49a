import type { FamilyReviewEntry, ImportFindings } from '../../src/api/types/familyReview';
import { type Call, get, memberIn, post, Refusal } from '../http';
import { pendingOf } from '../policies/rules';
import { rejectedDocuments } from '../policyImports/rules';
import { filedBy, reviewOf } from './rules';

/** Browsers allow only Latin-1 in a header, so the browser build encodes the name. */
function nameIn({ headers }: Call<unknown>) {
  try {
    return decodeURIComponent(headers.familymembername!);
  } catch {
    return headers.familymembername;
  }
}

const suggested = (call: Call<unknown>) => {
  const name = nameIn(call);
  const member = call.account.suggestedMembers.find((each) => each.name === name);
  if (!member) throw new Refusal(400, `Nobody called ${name} is suggested.`);
  return member;
};

const named = { headers: ['familymembername'] };

export const familyReview = [
  get<FamilyReviewEntry[]>('/policy/vantiro/family/familyReview', ({ account }) =>
    reviewOf(account, pendingOf(account)),
  ),

  get<ImportFindings>(
    '/policy/vantiro/family/syncStatus/familyReview',
    ({ account, query }) => {
      const run = account.imports.find(({ id }) => id === query.syncEventId);
      if (!run) throw new Refusal(400, 'This import does not exist.');
      const found = pendingOf(account).filter(({ policyId }) => run.policyIds.includes(policyId));
      const rejected = run.uploads.map(({ documentId }) => documentId);
      return {
        familyReviewResponseList: reviewOf(account, found).filter(
          ({ policyPending, name }) => policyPending || run.people.includes(name),
        ),
        fpvtVerifiedList: filedBy(run, account),
        rejectedData: {
          details: rejectedDocuments(account).filter(({ policyId }) => rejected.includes(Number(policyId))),
        },
      };
    },
    { query: ['syncEventId', 'source'] },
  ),

  post<null, { policyIds: unknown[] }>(
    '/policy/vantiro/family/bulkVerify',
    (call) => {
      const familyMemberId = memberIn(call);
      for (const id of call.body.policyIds) {
        const policy = call.account.policies.find(({ policyId }) => String(policyId) === String(id));
        if (!policy) throw new Refusal(400, 'One of these policies does not exist any more.');
        Object.assign(policy, { state: 'Verified', familyMemberId, foundFor: undefined });
      }
      return null;
    },
    { body: ['policyIds'] },
  ),

  post<null>(
    '/policy/vantiro/family/permanentlySkipMember',
    (call) => {
      suggested(call).skipMember = true;
      return null;
    },
    named,
  ),

  // The person stays suggested, and the next visit asks again.
  post<{ count: number }>(
    '/policy/vantiro/family/updateFamilySkipCount',
    (call) => {
      const member = suggested(call);
      member.skipCount = (member.skipCount ?? 0) + 1;
      return { count: member.skipCount };
    },
    named,
  ),
];
