import {
  type ApiError,
  type ApiResponse,
  callAddNewVehicleApi,
  callAssignPolicyToVehicleApi,
  callAssignVehicleOwnerApi,
  callConfirmNewVehicleApi,
  callDeleteVehicleApi,
  callGetAllMotorDetailsApi,
  callGetAvailableFuelDataMonthsApi,
  callGetBillerFastTagDetailsApi,
  callGetFuelPricesApi,
  callGetMotorCarouselDataApi,
  callGetVehicleFastTagDetailsApi,
  callMakePortfolioPolicyPrimaryApi,
  callManualPolicyMappingAfterAddUpdateApi,
  callMarkChallanPaidApi,
  callMarkNewVehicleSeenApi,
  callNewVehicleChallanApi,
  callRefreshVehicleApi,
  callRefreshVehicleChallanApi,
  callSetAlertConfigDataApi,
  callSetPUCReminderDataApi,
  callUpdateMotorCoverageApi,
} from '@/api';
import type { Id } from '@/api/types/common';
import type {
  AlertConfig,
  CoverageItem,
  FastagRecord,
  MotorAllDetails,
  PolicyMapping,
  PucReminder,
  VehicleConfirmation,
  VehiclePolicyRecord,
  VehicleRecord,
} from '@/api/types/motorClub';
import { categories } from '@/common/categories';
import { now } from '@/common/clock';
import { sameId } from '@/common/ids';
import { latest } from '@/common/session';
import { turns } from '@/common/turns';
import { filterFoundVehicles } from '@/common/vehicles';
import { action, fetchFamilyPolicy, isGone, type RootState, reloadHome, store } from '..';
import { getFamilyMemberDetails } from '../familyMember';
import { showTryAgain } from '../notices';
import { motorAction } from '../slices/motor';
import { createPoll } from './poll';
import { recover } from './recover';
import { dispatch, request } from './request';

const { motorAddAction, fuelAction, dashboardDataAction, addPolicyAction } = action;

type OptionalId = Id | null | undefined;

const orSelected = (vehicleId: OptionalId) => vehicleId || store.getState().motorState.selectVehicleId;

/** Marks the vehicles as out of date, so that they load again with their insurance, fines and tags. */
export const reloadVehicles = () => dispatch(motorAction.stateChange({ lastAllMotorLoaded: 0 }));

let changes = 0;

/**
 * For every change that the user makes to the vehicles: a load that began earlier doesn't contain it. After a failure
 * the vehicles load again, because the server may have made the change all the same.
 */
const change: typeof request = (call, keep) =>
  request(
    call,
    (data) => {
      changes += 1;
      keep?.(data);
    },
    () => {
      changes += 1;
      reloadVehicles();
    },
  );

export async function getAllMotorDetailsAsyncAction(isAsked?: boolean): Promise<ApiResponse<MotorAllDetails>> {
  const before = changes;
  const reply = await request(callGetAllMotorDetailsApi(isAsked), (details) => {
    if (changes !== before) return;
    // Null would mean that the vehicles aren't loaded yet. A user without any gets an empty list.
    const { vehicleDetailsResponse: held } = store.getState().motorState;
    const vehicleDetailsResponse = details?.vehicleDetailsResponse ?? held ?? {};
    dispatch(motorAction.stateChange({ ...details, vehicleDetailsResponse, lastAllMotorLoaded: now() }));
  });
  return changes === before ? reply : getAllMotorDetailsAsyncAction(isAsked);
}

export const getMotorCarouselDataAsyncAction = (isQuiet = false) =>
  request(callGetMotorCarouselDataApi(isQuiet), (carouselData) =>
    dispatch(
      motorAction.stateChange({
        carouselData: carouselData ?? null,
        lastCarouselDataLoaded: now(),
        ...(carouselData?.refreshAllVehicleData && { lastAllMotorLoaded: 0 }),
      }),
    ),
  );

/** Stores a vehicle that changed. It becomes the selected one, unless the user has gone to another meanwhile. */
function vehicleKeeper() {
  const before = store.getState().motorState.selectVehicleId;
  return (vehicle: VehicleRecord | null | undefined) => {
    const { selectVehicleId } = store.getState().motorState;
    dispatch(motorAction.addVehicle(vehicle));
    if (selectVehicleId !== before) dispatch(motorAction.stateChange({ selectVehicleId }));
  };
}

// The four below take the selected vehicle where none is given, and do nothing without either.

export async function refreshVehicleAsyncAction(given?: OptionalId) {
  const vehicleId = orSelected(given);
  if (!vehicleId) return;
  return request(callRefreshVehicleApi({ vehicleId }), vehicleKeeper());
}

export async function fetchVehicleFastTagAsyncAction(given?: OptionalId) {
  const vehicleId = orSelected(given);
  if (!vehicleId) return;
  return request(callGetVehicleFastTagDetailsApi({ vehicleId }), (data) =>
    dispatch(motorAction.refreshFastTagDetails({ data, vehicleId })),
  );
}

export async function fetchVehicleChallanAsyncAction(given?: OptionalId) {
  const vehicleId = orSelected(given);
  if (!vehicleId) return;
  return request(callRefreshVehicleChallanApi({ vehicleId }), (challans) =>
    dispatch(motorAction.refreshChallanDetails(challans)),
  );
}

export async function fetchNewVehicleChallanAsyncAction(given?: OptionalId) {
  const vehicleId = orSelected(given);
  if (!vehicleId) return;
  return request(callNewVehicleChallanApi({ vehicleId }), (challans) =>
    dispatch(motorAction.refreshChallanDetails(challans)),
  );
}

export const fetchBillerFastTagAsyncAction = (
  query: { vehicleId: Id; billerId: Id },
  filteredFastagResponse?: FastagRecord | null,
) =>
  request(callGetBillerFastTagDetailsApi(query), (data) => {
    dispatch(motorAction.refreshFastTagDetails({ data, vehicleId: query.vehicleId, filteredFastagResponse }));
    reloadVehicles();
  });

const fuelPrices = latest();

export function getFuelPricesAsyncAction(place: { lat: number; lng: number; month: string | number }) {
  const isLast = fuelPrices();
  return request(callGetFuelPricesApi(place), (prices) => isLast() && dispatch(fuelAction.stateChange(prices)));
}

export const getAvailableFuelDataMonthsAsyncAction = () =>
  request(callGetAvailableFuelDataMonthsApi(), (months) =>
    dispatch(fuelAction.stateChange({ ...months, lastAvailableMonthsLoaded: now() })),
  );

const lookUps = latest();

export function addVehicleAsyncAction(rcNumber: string) {
  const isLast = lookUps();
  return request(callAddNewVehicleApi(rcNumber), (data) => {
    // The number stays as the user typed it.
    const { rcNumber: _, ...verdict } = data ?? {};
    if (isLast()) dispatch(motorAddAction.stateChange(verdict));
  });
}

export const confirmVehicleAsyncAction = (record: VehicleConfirmation) =>
  change(callConfirmNewVehicleApi(record), (data) => {
    dispatch(motorAddAction.stateChange({ addedVehicalDetails: data ?? {} }));
    if (!data?.isVehicleAdded) return;
    dispatch(motorAction.addVehicle(data.vehicleDetails));
    // Its policies, fines and tag come with all the others.
    reloadVehicles();
    dispatch(reloadHome());
  });

export const markVehiclesSeenAsyncAction = (vehicleIds: Id[]) =>
  change(callMarkNewVehicleSeenApi({ vehicleIds }), () => dispatch(motorAction.markVehicleSeen(vehicleIds)));

export const assignVehicleOwnerAsyncAction = (owner: { vehicleId: Id; familyMemberId: Id }) =>
  change(callAssignVehicleOwnerApi(owner), vehicleKeeper());

const vehiclesLeft = () => store.getState().motorState.vehicleDetailsResponse?.vehicleDetailsList;

/** For `recover`: whether the vehicle was deleted, here or on another phone. */
async function isVehicleGone(vehicleId: Id) {
  await getAllMotorDetailsAsyncAction();
  return isGone(vehiclesLeft(), ({ id }) => sameId(id, vehicleId));
}

/** Returns whether it was the last vehicle. */
export async function deleteVehicleAsyncAction(vehicleId: Id) {
  const sent = change(callDeleteVehicleApi({ vehicleId }), () => dispatch(motorAction.deleteVehicle(vehicleId)));
  await recover(sent, () => isVehicleGone(vehicleId));
  dispatch(reloadHome());
  return !vehiclesLeft()?.length;
}

export const assignPolicyToVehicleAsyncAction = (link: { policyId: Id; vehiclePolicyMappingId: Id }) =>
  change(callAssignPolicyToVehicleApi(link), (policies) => dispatch(motorAction.updateVehiclePolicyData(policies)));

export const makePortfolioPolicyPrimaryAsyncAction = (vehicle: { vehicleId: Id }) =>
  change(callMakePortfolioPolicyPrimaryApi(vehicle), (policies) =>
    dispatch(motorAction.updateVehiclePolicyData(policies)),
  );

/** Returns whether the vehicle is still there. If another phone has deleted it, the user has seen so. */
export async function manualPolicyMappingAfterAddUpdateAsyncAction(link: PolicyMapping) {
  const sent = change(callManualPolicyMappingAfterAddUpdateApi(link), (policies) => {
    dispatch(motorAction.updateVehiclePolicyData(policies));
    dispatch(dashboardDataAction.reloadDashboardData());
    void dispatch(fetchFamilyPolicy());
  });
  return (await recover(sent, () => isVehicleGone(link.vehicleId))) !== true;
}

const inTurn = turns('motor');

/**
 * For a save that sends a whole record of which the user has changed only a part. The record is loaded first, because
 * another phone or the previous save may have changed it.
 */
export const saveOverMotorData = <Result>(save: (held: RootState['motorState']) => Promise<Result>) =>
  inTurn(async () => {
    await getAllMotorDetailsAsyncAction(true);
    return save(store.getState().motorState);
  });

/** Whether the policy has each cover, by the cover's id. */
export type CoverChanges = Record<string, boolean | undefined>;

export const withChanges = (covers: CoverageItem[], changes: CoverChanges) =>
  covers.map((cover) => ({ ...cover, isCoverActive: changes[cover.id] ?? cover.isCoverActive }));

/** Stores which covers a policy has; `policyId` is that of its link to the vehicle. */
export const updatePolicyCoversAsyncAction = (place: { vehicleId: Id; policyId: Id }, changes: CoverChanges) =>
  saveOverMotorData(async ({ vehiclePolicyDetailsResponse }) => {
    const policy = vehiclePolicyDetailsResponse
      ?.find((each) => sameId(each.vehicleId, place.vehicleId))
      ?.vehiclePolicyDetailsList?.find(({ id }) => sameId(id, place.policyId));
    if (!policy?.coverageDetails) {
      // The save would remove all covers.
      showTryAgain();
      throw { message: 'The covers are unknown' } satisfies ApiError;
    }
    const covers = withChanges(policy.coverageDetails, changes);
    const selectedCoverIds = covers.filter(({ isCoverActive }) => isCoverActive).map(({ id }) => id);
    return change(callUpdateMotorCoverageApi({ ...place, selectedCoverIds }), () =>
      dispatch(motorAction.updatePolicyCoverageData({ ...place, coverageDatails: covers })),
    );
  });

export const setPUCReminderDataAsyncAction = (reminder: PucReminder) =>
  change(callSetPUCReminderDataApi(reminder), (saved = reminder) => dispatch(motorAction.setPUCReminderData(saved)));

export const markChallanAsPaidAsyncAction = (challanId: Id, vehicleId: Id) =>
  change(callMarkChallanPaidApi({ challanId }), (challan) => {
    dispatch(motorAction.markChallanPaid({ challan, vehicleId }));
    reloadVehicles();
  });

export const setAlertConfigDataAsyncAction = (settings: AlertConfig) =>
  change(callSetAlertConfigDataApi(settings), (alertConfigs = settings) =>
    dispatch(motorAction.stateChange({ alertConfigs })),
  );

export function setFoundVehiclesInAddFlow() {
  const vehiclesList = store.getState().motorState.vehicleDetailsResponse?.vehicleDetailsList;
  const { confirmedNewVehicleList, inReviewVehicleList } = filterFoundVehicles(vehiclesList);
  const addType = confirmedNewVehicleList?.length ? 'found' : inReviewVehicleList?.length ? 'needsReview' : 'manual';
  dispatch(motorAddAction.initializeFound({ vehiclesList: vehiclesList ?? [], addType }));
}

const MOTOR = 3;
const CAR = 11;
const subCategoryOfType: Record<string, number> = { FOUR_WHEELER: CAR, TWO_WHEELER: 12, COMMERCIAL: 13 };

/**
 * Fills the policy form for a vehicle: empty, or in the mode "edit" with what is known of the given policy. Gives that
 * vehicle; without one the form still holds some other policy, and must not open.
 */
export function initiateMotorPolicyAddEditAction(
  mode: 'edit' | 'fresh',
  vehicleId?: OptionalId,
  policy?: VehiclePolicyRecord | null,
) {
  const vehicle = store
    .getState()
    .motorState.vehicleDetailsResponse?.vehicleDetailsList?.find((each) => sameId(each.id, orSelected(vehicleId)));
  if (!vehicle) return undefined;

  const subCategoryId = subCategoryOfType[vehicle.vehicleType ?? ''] ?? CAR;
  const motor = { registrationNumber: vehicle.rcNumber };
  const movePolicyType = policy?.movePolicyCoverTypeTo;

  let known: object = {};
  if (mode === 'edit' && policy?.enableAddPolicyFlow) {
    const owner = getFamilyMemberDetails({ name: vehicle.ownerName ?? '', familyMemberId: vehicle.familyMemberId });
    known = {
      insurerDetails: { ...policy.insurerDetails, name: policy.insurerName, logo: policy.insurerImageUrl },
      insuredDetails: [{ ...owner, isInsured: true, isPrimaryInsured: true }],
      insurerId: policy.insurerId,
      policyNumber: policy.policyNumber,
      endDate: policy.policyExpiryDate,
    };
  } else if (mode === 'edit') {
    known = policy?.policyWiseData ?? {};
  }

  const policyDetail = {
    categoryId: MOTOR,
    subCategoryId,
    category: categories[MOTOR]!.name,
    subCategory: categories[MOTOR]!.children[subCategoryId]!.name,
    status: 'inforce',
    motor,
    isPrimaryInsured: true,
    ...known,
  };
  dispatch(addPolicyAction.initiateMotorPolicyDetail({ policyDetail, vehicalDetails: vehicle, movePolicyType }));
  return vehicle;
}

const motorPoll = createPoll(10, async (isQuiet) => {
  const reply = await getMotorCarouselDataAsyncAction(isQuiet);
  return reply.data?.data?.refreshFrequencySeconds;
});
let holders = 0;

/**
 * Polls the motor carousel while a screen that shows it has the focus. Several may at once, so each start needs
 * its own stop: the poll ends with the last one.
 */
export async function asyncMotorSyncCallerIntervalAction(stop = false) {
  holders = Math.max(0, holders + (stop ? -1 : 1));
  if (!stop) motorPoll.start();
  else if (holders === 0) motorPoll.stop();
}
