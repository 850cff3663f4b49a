/*
 * Works out which policies each family member may read, and records changes to that access. The
 * account's keys refer to policies by id and status, and `accessKeysOf` joins them at each read
 * with the current members and with cards made from confirmed and group policies. `changeAccess`
 * writes to the account it is given: first the key, then the ids known at that moment, then the
 * history, and last the notice. `visibleTo` is the one test of what can be read, shared by the
 * notice and the report.
 */
import type { AccessKeyHistoryEntry, AccessKeyMember, AccessKeyPolicy } from '../../src/api/types/accessKey';
import type { GroupPolicyRecord, Policy } from '../../src/api/types/policies';
import { daysUntil } from '../days';
import { Refusal } from '../http';
import { verifiedPoliciesOf } from '../policies/rules';
import type { Account } from '../state';

/** The access key has its own names for these statuses. All other policies count as lapsed. */
const states: Record<string, string> = {
  active: 'inforce',
  inforce: 'inforce',
  upcoming: 'inforce',
  paid_up: 'paid up',
};

/**
 * A policy without a status also comes out as `lapsed`. The `&&` leaves a missing insurer or
 * vehicle out, where building the object regardless would fail on reading its fields.
 */
const cardOf = (policy: Policy): AccessKeyPolicy => ({
  policyId: policy.policyId!,
  policyOwnerFamilyId: policy.familyMemberId ?? null,
  isGroupPolicy: false,
  policyNumber: policy.policyNumber,
  categoryName: policy.categoryName,
  subCategoryId: policy.subCategoryId,
  subCategoryName: policy.subCategoryName,
  planName: policy.planName,
  policyStatus: states[policy.status ?? ''] ?? 'lapsed',
  paymentFrequency: policy.paymentFrequency,
  insurerDetails: policy.insurerDetails && { name: policy.insurerDetails.name, logo: policy.insurerDetails.logo },
  motor: policy.motor && {
    updatedRegistrationNumber: policy.motor.updatedRegistrationNumber,
    updateMake: policy.motor.updateMake,
    updateModel: policy.motor.updateModel,
  },
  vehicleRegistrationNumber: policy.vehicleRegistrationNumber,
});

/**
 * The status comes from the end date: a `daysUntil` of -1 gives `lapsed`, while 0 or no result at
 * all gives `inforce`.
 */
const groupCardOf = (policy: GroupPolicyRecord): AccessKeyPolicy => ({
  policyId: policy.policyId,
  policyOwnerFamilyId: null,
  isGroupPolicy: true,
  policyNumber: policy.policyNumber,
  certificateNumber: policy.certificateNumber,
  cardNumber: policy.cardNumber,
  groupProductTypeDisplayName: policy.productTypeDisplayName,
  corporateName: policy.corporateName,
  categoryName: 'Corporate',
  // The policies of employers belong to no sub-category of the catalogue.
  subCategoryId: -1,
  subCategoryName: 'Corporate',
  planName: policy.planName,
  policyStatus: (daysUntil(policy.endDate) ?? 0) < 0 ? 'lapsed' : 'inforce',
  insurerDetails: { name: policy.insurerName, logo: policy.insurerLogo },
});

/** The policies that can be shared: every confirmed policy of the family. */
export const shareablePolicies = (account: Account): AccessKeyPolicy[] => [
  ...verifiedPoliciesOf(account).map(cardOf),
  ...account.groupPolicies.map(groupCardOf),
];

/**
 * Ids are numbers in the records but text in paths, queries and object keys. Compared as text, 303
 * equals '303'.
 */
export const sameId = (one: unknown, other: unknown) => String(one) === String(other);

/** The keys with the full records of their members and policies, and with the policies that were added later. */
export function accessKeysOf(account: Account): AccessKeyMember[] {
  // This list leads the join below, so a policy that has left the account disappears from the keys
  // even if an entry for it is still stored.
  const policies = shareablePolicies(account);
  return account.accessKeys.flatMap((key) => {
    const member = account.members.find(({ familyMemberId }) => sameId(familyMemberId, key.familyId));
    // A key whose member is no longer in the account is left out, not reported as an error.
    if (!member) return [];
    const known = account.accessKeyPolicies[String(key.familyId)];
    const familyPolicyDetailsList = policies.flatMap((policy) => {
      const entry = key.familyPolicyDetailsList?.find(({ policyId }) => sameId(policyId, policy.policyId));
      // With 401 and 402 known, a new 403 counts as later and becomes Assigned, but 402 without an
      // entry stays hidden. Without a list of known policies nothing counts as later. An explicit
      // entry wins over this rule in the next line.
      const isLater = key.isGrantAccessToPolicy && known && !known.includes(policy.policyId);
      const status = entry?.status ?? (isLater ? 'Assigned' : undefined);
      const { insurerDetails } = policy;
      return status ? [{ ...policy, status, name: insurerDetails?.name, logo: insurerDetails?.logo }] : [];
    });
    const { name, relation, photoLink: profileUrl } = member;
    // The member's fields come after `...key`, so a changed name or photo shows at once, whatever
    // the key holds.
    return [{ ...key, name, relation, profileUrl, familyPolicyDetailsList }];
  });
}

/** The policies that the member can read now. While the access is off, there are none. */
export const visibleTo = ({ status, familyPolicyDetailsList }: AccessKeyMember) =>
  status === 'Enabled' ? (familyPolicyDetailsList ?? []).filter((policy) => policy.status === 'Assigned') : [];

/**
 * Throws instead of returning undefined, so callers can take fields from the result directly.
 */
export function memberOf(account: Account, familyId: unknown) {
  const member = account.members.find(({ familyMemberId }) => sameId(familyMemberId, familyId));
  if (!member) throw new Refusal(400, 'This family member does not exist.');
  return member;
}

/**
 * Refuses a member who exists but has no key, as well as an unknown one.
 */
export function accessKeyOf(account: Account, familyId: unknown) {
  const key = accessKeysOf(account).find((each) => sameId(each.familyId, familyId));
  if (!key) throw new Refusal(400, 'No policies are shared with this family member.');
  return key;
}

/** Replaces a key, adds the change to the history, and notifies the member. */
export function changeAccess(account: Account, key: AccessKeyMember) {
  const id = String(key.familyId);
  // Decides between appending and replacing in place, which keeps one key per member and the order
  // of the list.
  const isNew = !account.accessKeys.some(({ familyId }) => sameId(familyId, id));
  account.accessKeys = isNew
    ? [...account.accessKeys, key]
    : account.accessKeys.map((each) => (sameId(each.familyId, id) ? key : each));
  // Includes the policies that were not assigned. Otherwise a policy that the user just left out
  // would count as added later and be granted.
  account.accessKeyPolicies[id] = shareablePolicies(account).map(({ policyId }) => policyId);

  const { status, notificationFrequency, notifySms, notifyEmail, notifyWhatsapp } = key;
  const entry: AccessKeyHistoryEntry = {
    status,
    notificationFrequency,
    notifySms,
    notifyEmail,
    notifyWhatsapp,
    updatedAt: new Date().toISOString(),
  };
  // Put in front, because the history is kept with the latest change first.
  account.accessKeyHistory[id] = [entry, ...(account.accessKeyHistory[id] ?? [])];

  // A way counts only if it is switched on and the key has an address for it; `filter(Boolean)`
  // drops the rest.
  const ways = [notifyEmail && key.email, notifyWhatsapp && key.whatsappNumber].filter(Boolean);
  // By now the change is stored, so only the notice is skipped.
  if (!ways.length) return;
  const count = visibleTo(key).length;
  const text = status === 'Enabled' ? `You can now read ${count} policies` : 'You can no longer read the policies';
  console.log(`Notice to ${ways.join(', ')}: ${text} of ${account.profile.fullName}.`);
}

/** The report's line for each policy. */
export const reportLines = (key: AccessKeyMember) => {
  // Goes through `visibleTo`, so the report can't show more than the member may read.
  const policies = visibleTo(key);
  if (!policies.length) return ['No policies are visible at the moment.'];
  // Each policy gives two lines, such as `Konkan General: Drive Smart Car` and an indented `Car,
  // number X-1`. A policy without a number falls back to its certificate number.
  return policies.flatMap(({ insurerDetails, planName, subCategoryName, policyNumber, certificateNumber }) => [
    `${insurerDetails?.name ?? 'Insurer unknown'}: ${planName ?? subCategoryName ?? ''}`,
    `    ${subCategoryName ?? ''}, number ${policyNumber ?? certificateNumber ?? 'not known'}`,
  ]);
};
