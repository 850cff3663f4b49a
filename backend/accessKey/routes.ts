/*
 * Lets a user share policies with family members, switch that access on or off, and read back what
 * is shared. The handlers resolve the member or key first, which refuses unknown ids before
 * anything is written. Both writing handlers end in `changeAccess`, so that the key, its list of
 * known policies and its history change together. The reading handlers build their answers from
 * the account on each request.
 */
import type {
  AccessKeyGrantRequest,
  AccessKeyHistory,
  ClientAccess,
  ShareablePolicies,
} from '../../src/api/types/accessKey';
import { pdf } from '../files/pdf';
import { get, plain, post, Refusal } from '../http';
import { accessKeyOf, accessKeysOf, changeAccess, memberOf, reportLines, sameId, shareablePolicies } from './rules';

export const accessKey = [
  get<null>(
    '/user/vantiro/accesskey/enableOrDisableFamilyMember',
    ({ account, query: { familyId, status } }) => {
      // Query values are free text, so anything but the two exact words is refused before the key
      // is looked up.
      if (status !== 'Enabled' && status !== 'Disabled') throw new Refusal(400, 'Access is either on or off.');
      const key = accessKeyOf(account, familyId);
      // Asking for the state that the key already has succeeds, but adds no history entry and
      // sends no notice.
      if (key.status !== status) changeAccess(account, { ...key, status });
      return null;
    },
    { query: ['familyId', 'status'] },
  ),

  get<AccessKeyHistory>('/user/vantiro/accesskey/history/:familyId', ({ account, params }) => ({
    historyDetails: account.accessKeyHistory[String(memberOf(account, params.familyId).familyMemberId)] ?? [],
  })),

  get<string>(
    '/user/vantiro/accesskey/pdfByFamilyMemberId',
    ({ account, query, keep }) => {
      // A member without a key is refused here. A key that is switched off still gives a report,
      // with a single line saying that nothing is visible.
      const key = accessKeyOf(account, query.familyId);
      const title = `Insurance portfolio shared with ${key.name}`;
      return keep({ name: 'report.pdf', type: 'application/pdf', bytes: pdf(title, reportLines(key)) });
    },
    { query: ['familyId'] },
  ),

  post<null, AccessKeyGrantRequest>(
    '/user/vantiro/accesskey/saveDetails',
    ({ account, body }) => {
      // `notices` is everything else in the body, including `status`, and becomes part of the
      // stored key.
      const { policyDetailsList: sent, familyId, ...notices } = body;
      const { familyMemberId } = memberOf(account, familyId);
      // Taken from `accessKeysOf` and not from the stored keys, so policies that were granted
      // automatically count as held too.
      const held = accessKeysOf(account).find((key) => sameId(key.familyId, familyMemberId));
      const policies = shareablePolicies(account);
      // One unknown id refuses the whole request, before any part of it is stored.
      const unknown = sent.find((entry) => !policies.some(({ policyId }) => sameId(policyId, entry.policyId)));
      if (unknown) throw new Refusal(400, 'This policy does not exist.');

      // Policies that the request doesn't name stay as they were.
      const others = (held?.familyPolicyDetailsList ?? []).filter(
        ({ policyId }) => !sent.some((entry) => sameId(entry.policyId, policyId)),
      );
      // With 401 and 402 held as Assigned and only 402 sent with another status, 401 stays
      // Assigned and 402 changes. Only id and status go on, since the other fields are looked up
      // at each read.
      const familyPolicyDetailsList = [...others, ...sent].map(({ policyId, status }) => ({ policyId, status }));
      // Checks the merged list, so a request that assigns nothing passes while an unnamed policy
      // is still Assigned.
      if (!familyPolicyDetailsList.some(({ status }) => status === 'Assigned')) {
        throw new Refusal(400, 'Choose at least one policy.');
      }
      changeAccess(account, { ...notices, familyId: familyMemberId, familyPolicyDetailsList });
      return null;
    },
    { body: ['familyId', 'status', 'policyDetailsList'] },
  ),

  get<ClientAccess>('/user/vantiro/accesskey/v2/clientAccessDetails', ({ account }) => ({
    familyDetailsList: accessKeysOf(account),
  })),

  get<ShareablePolicies>('/user/vantiro/accesskey/v2/getPolicyDetails/:familyId', ({ account, params }) => {
    const { familyMemberId } = memberOf(account, params.familyId);
    // A member without a key is no error here: `shared` is undefined, and the policies are listed
    // without a status.
    const shared = accessKeysOf(account).find((key) => sameId(key.familyId, familyMemberId))?.familyPolicyDetailsList;
    return {
      familyId: familyMemberId,
      policyDetails: shareablePolicies(account).map((policy) => ({
        ...policy,
        status: shared?.find(({ policyId }) => sameId(policyId, policy.policyId))?.status,
      })),
    };
  }),

  // No screen calls it.
  plain('GET', '/catalog/vantiro/staticData/accessData'),
];
