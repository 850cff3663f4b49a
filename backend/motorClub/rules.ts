import type {
  MotorSyncEntry,
  VehiclePolicies,
  VehiclePolicyRecord,
  VehicleRecord,
} from '../../src/api/types/motorClub';
import { daysUntil, daysUntilIso, isoDay, shortDay } from '../days';
import { type Call, Refusal } from '../http';
import { insurerDetailsOf } from '../policies/insurerDetails';
import { insurerLogo, insurerOf } from '../policies/insurers';
import { coversOf } from '../policies/motorCovers';
import { shown } from '../policies/rules';
import type { HeldPolicy } from '../policies/state';
import type { Account } from '../state';
import { featureCardsOf } from './featureCards';
import { coverNames, type VehiclePolicy } from './insurances';
import type { HeldVehicle } from './state';

/** The vehicle that a request names in its query or its body. */
export function vehicleIn({ account, query, body }: Call<{ vehicleId?: unknown }>) {
  const id = query.vehicleId ?? body?.vehicleId;
  const vehicle = account.vehicles.find((each) => String(each.id) === String(id));
  if (!vehicle) throw new Refusal(400, 'This vehicle is not there any more.');
  return vehicle;
}

const subCategories: Record<string, number> = { FOUR_WHEELER: 11, TWO_WHEELER: 12, COMMERCIAL: 13 };

/** The portfolio's facts about a policy, with the field names of the motor club. */
function factsOf(policy: HeldPolicy): VehiclePolicyRecord {
  const days = daysUntil(policy.endDate);
  return {
    insurerId: policy.insurerId,
    policyNumber: policy.policyNumber,
    policyCoverType:
      Object.keys(coverNames).find((type) => coverNames[type] === policy.motor?.planType) ?? 'COMPREHENSIVE',
    policyExpiryDate: days === undefined ? undefined : isoDay(days),
    policyWiseData: shown(policy),
  };
}

function policyShown(vehicle: HeldVehicle, link: VehiclePolicy, held?: HeldPolicy): VehiclePolicyRecord {
  const { policyId = '', selectedCoverIds, ...known } = link;
  const record = { ...known, ...(held && factsOf(held)) };
  const { policyCoverType, policyExpiryDate } = record;
  const insurerId = Number(record.insurerId);
  const subCategoryId = subCategories[vehicle.vehicleType ?? ''];
  return {
    ...record,
    insurerName: insurerOf(insurerId)?.name,
    insurerImageUrl: insurerLogo(insurerId),
    insurerDetails: insurerDetailsOf({ policyId, insurerId, subCategoryId }),
    policyCoverTypeName: policyCoverType && coverNames[policyCoverType],
    isPolicyExpired: Boolean(policyExpiryDate) && daysUntilIso(policyExpiryDate!) < 0,
    coverageDetails: coversOf({ ...vehicle, policyCoverType }, selectedCoverIds),
  };
}

/**
 * The policies of a vehicle: its linked ones, and those that imports have found for it. A found policy waits until the
 * user adds it. Until then its own id is also the id of its link.
 */
export function linksOf({ imports, policies }: Account, { id, policies: kept }: HeldVehicle): VehiclePolicy[] {
  const found = imports.filter((run) => String(run.vehicleId) === String(id)).flatMap(({ policyIds }) => policyIds);
  return [
    ...kept,
    ...policies
      .filter(({ policyId, motor }) => motor && found.includes(policyId))
      .filter(({ policyId }) => !kept.some((link) => link.policyId === policyId))
      .map(({ policyId, state }) => ({ id: policyId, policyId, isUnAddedPolicy: state === 'PendingVerification' })),
  ];
}

/** The imports that run for a vehicle, and those that found nothing while it still has no policy. */
export const importsForVehicles = ({ imports, vehicles }: Account): MotorSyncEntry[] =>
  imports.flatMap(({ vehicleId, stage, policyIds, source: syncType, account: syncSourceId }) => {
    const vehicle = vehicles.find(({ id }) => String(id) === String(vehicleId));
    if (!vehicle || (stage === 'DONE' && (policyIds.length || vehicle.policies.length))) return [];
    const syncState = stage === 'DONE' ? 'SYNC_COMPLETE_NO_POLICIES' : 'IN_PROGRESS';
    return [{ vehicleId: vehicle.id, syncType, syncSourceId, syncState }];
  });

/** The policies of a vehicle, without those that were deleted from the portfolio. */
export function policiesOfVehicle(account: Account, vehicle: HeldVehicle): VehiclePolicies {
  const list = linksOf(account, vehicle).flatMap((link) => {
    const held = account.policies.find(({ policyId }) => policyId === link.policyId);
    return link.policyId && !held ? [] : [policyShown(vehicle, link, held)];
  });
  return {
    vehicleId: vehicle.id,
    overAllPolicyCoverType: mainOf(list)?.policyCoverTypeName,
    vehiclePolicyDetailsList: list,
  };
}

/** The vehicle's main policy: the first one in force, or else the first one. */
export function mainOf(policies: VehiclePolicyRecord[]) {
  const added = policies.filter((each) => !each.isUnAddedPolicy);
  return added.find((each) => !each.isPolicyExpired && !each.isHiddenOnVehicleHomepage) ?? added[0];
}

export function vehicleShown(account: Account, vehicle: HeldVehicle): VehicleRecord {
  const { policies: _, fastag, challans, ...record } = vehicle;
  const policy = mainOf(policiesOfVehicle(account, vehicle).vehiclePolicyDetailsList ?? []);
  const { vehicleType, pucDetails } = record;
  return {
    ...record,
    insurerId: policy?.insurerId,
    insurerName: policy?.insurerName,
    insurerImageUrl: policy?.insurerImageUrl,
    insurancePolicyType: policy?.policyCoverTypeName,
    insurancePolicyNumber: policy?.policyNumber,
    insurancePolicyExpiryDate: policy?.policyExpiryDate && shortDay(policy.policyExpiryDate),
    featureCardList: featureCardsOf({ vehicleType, policy, challans, fastag, puc: pucDetails ?? undefined }),
  };
}
