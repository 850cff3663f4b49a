/*
 * Ties the policies of the portfolio to the vehicles of the motor club. A vehicle keeps links,
 * each with its own id, a `policyId` and the chosen covers, while the facts of a linked policy are
 * read from the portfolio. The handlers change links or policies in place, and all but the one for
 * covers answer with the vehicle's fresh list.
 */
import type { Id } from '../../src/api/types/common';
import type { MotorCoverage, PolicyMapping, VehiclePolicies } from '../../src/api/types/motorClub';
import { day, daysUntilIso } from '../days';
import { type Call, post, Refusal } from '../http';
import { policyOf } from '../policies/routes';
import type { HeldPolicy } from '../policies/state';
import { nextId } from '../state';
import { coverNames, type VehiclePolicy } from './insurances';
import { linksOf, policiesOfVehicle, vehicleIn } from './rules';

/** The cover type that a plan's name stands for. */
function coverOf({ planName = '' }: HeldPolicy) {
  // The first cover whose name occurs in the plan name wins, in any letter case. Without a match
  // the policy counts as comprehensive.
  const named = Object.values(coverNames).find((cover) => planName.toLowerCase().includes(cover.toLowerCase()));
  return named ?? coverNames.COMPREHENSIVE;
}

/** Gives the policy the facts of the found one. It is the same contract, so the figures that the user typed stay. */
function takeOver(policy: HeldPolicy, found: VehiclePolicy) {
  const { insurerId, policyNumber, policyCoverType = '', policyExpiryDate } = found;
  const planType = coverNames[policyCoverType];
  Object.assign(policy, { insurerId, policyNumber, planName: planType });
  policy.motor = { ...policy.motor, planType };
  // The date goes through the number of days from today, because the portfolio writes dates in
  // another form than ISO.
  if (policyExpiryDate) policy.endDate = day(daysUntilIso(policyExpiryDate));
}

function mapPolicy(call: Call<PolicyMapping>): VehiclePolicies {
  const { account, state, body } = call;
  const vehicle = vehicleIn(call);
  const policy = policyOf(account, body.policyId);
  // Nothing is found here if the policy is not linked to this vehicle yet.
  const link = vehicle.policies.find(({ policyId }) => policyId === policy.policyId);
  // A found update replaces the linked policy. Without an update, the found policy of the same number is completed.
  const found = vehicle.policies.find(({ id, policyId, policyNumber }) =>
    link?.movePolicyCoverTypeTo || link?.isHiddenOnVehicleHomepage
      ? !id
      : !policyId && policyNumber === policy.policyNumber,
  );
  // The facts must be taken over before the links are rebuilt, since the found entry is dropped
  // there and they live on only in the policy.
  if (found) takeOver(policy, found);
  else policy.motor = { ...policy.motor, planType: policy.motor?.planType ?? coverOf(policy) };

  // The id stays stable for the app: the old link's id comes first, then the found policy's, as
  // with 2054 in the tests. A new one is drawn only if both are missing.
  const { id = found?.id ?? nextId(state), selectedCoverIds } = link ?? {};
  // The new link goes to the front, where `mainOf` looks first. It carries none of the old link's
  // other marks, such as the pending cover change.
  vehicle.policies = [
    { id, policyId: policy.policyId, selectedCoverIds },
    ...vehicle.policies.filter((each) => each !== link && each !== found),
  ];
  return policiesOfVehicle(account, vehicle);
}

/** Adds a policy that an import has found to the portfolio. */
function assignPolicy({ account, query }: Call<unknown>): VehiclePolicies {
  const policy = policyOf(account, query.policyId);
  // The search covers `linksOf`, as a found policy that waits is not among the vehicle's stored
  // links.
  const vehicle = account.vehicles.find((each) =>
    linksOf(account, each).some(({ id }) => String(id) === query.vehiclePolicyMappingId),
  );
  if (!vehicle) throw new Refusal(400, 'This policy belongs to no vehicle.');
  // This alone adds the policy: `linksOf` marks it as not added only while its state is
  // PendingVerification.
  policy.state = 'Verified';
  return policiesOfVehicle(account, vehicle);
}

export const vehiclePolicies = [
  post<VehiclePolicies, PolicyMapping>('/policy/vantiro/motorclub/addUpdateManualPolicyMapping', mapPolicy, {
    body: ['policyId', 'vehicleId'],
  }),
  post<VehiclePolicies>('/policy/vantiro/motorclub/assignPolicyToVehicle', assignPolicy, {
    query: ['policyId', 'vehiclePolicyMappingId'],
  }),
  post<VehiclePolicies, { vehicleId?: Id }>(
    '/policy/vantiro/motorclub/makePortfolioPolicyPrimary',
    (call) => {
      const vehicle = vehicleIn(call);
      for (const policy of vehicle.policies) policy.isHiddenOnVehicleHomepage = false;
      return policiesOfVehicle(call.account, vehicle);
    },
    { query: ['vehicleId'] },
  ),
  post<null, MotorCoverage>(
    '/policy/vantiro/motorclub/updatePolicyCoverageDetails',
    (call) => {
      const { account, body } = call;
      const vehicle = vehicleIn(call);
      const link = linksOf(account, vehicle).find(({ id }) => String(id) === String(body.policyId));
      if (!link) throw new Refusal(400, 'This policy is not there any more.');
      const chosen = { ...link, selectedCoverIds: body.selectedCoverIds };
      // `linksOf` builds a new object for a found policy, so only a stored link is included here.
      // A found one is stored now, with its covers, and `linksOf` then no longer lists it a second
      // time.
      vehicle.policies = vehicle.policies.includes(link)
        ? vehicle.policies.map((each) => (each === link ? chosen : each))
        : [...vehicle.policies, chosen];
      return null;
    },
    { body: ['vehicleId', 'policyId', 'selectedCoverIds'] },
  ),
];
