/*
 * Holds the user's vehicles with their challans, FASTags and policies, and patches single entries
 * after a local change. The lists are separate and tied together by vehicle id; ids are compared
 * through `sameId`, because the same id may be a number in one place and a string in another.
 * Reducers that patch an entry also set `lastAllMotorLoaded` to the present, which counts the
 * state as freshly loaded, whereas a `stateChange` with 0 there asks for a load.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '@/api/types/common';
import type {
  ChallanRecord,
  CoverageItem,
  FastagRecord,
  MotorAllDetails,
  MotorCarouselData,
  PucReminder,
  VehicleChallans,
  VehiclePolicies,
  VehiclePolicyRecord,
  VehicleRecord,
} from '@/api/types/motorClub';
import { now } from '@/common/clock';
import { sameId } from '@/common/ids';
import { beginLoad, copyGiven, keepMarks, type Marks } from '../given';

export interface MotorState extends MotorAllDetails {
  /** The vehicle that the motor screens show. */
  selectVehicleId: Id | null;
  /** Time of the last full load or local change in milliseconds. 0 asks for a new load. */
  lastAllMotorLoaded: number;
  /** The request to open the motor-policy sheet for a vehicle. */
  policyAddFlow: {
    open: boolean;
    vehicleDetails: VehicleRecord | null;
    policyDetails: VehiclePolicyRecord | null;
    enableAddPolicyFlow: boolean;
    /** Which opening of which screen has asked for the sheet. */
    page?: string;
  };
  lastCarouselDataLoaded: number;
  /** See `keepMarks`. */
  marked: Marks;
  carouselData: MotorCarouselData | null;
}

const initialState: MotorState = {
  selectVehicleId: null,
  challansResponse: null,
  fastagDetailsResponse: null,
  vehicleDetailsResponse: null,
  vehiclePolicyDetailsResponse: null,
  lastAllMotorLoaded: 0,
  canAddNewVehicles: true,
  isFreshJourney: true,
  alertConfigs: null,
  policyAddFlow: { open: false, vehicleDetails: null, policyDetails: null, enableAddPolicyFlow: false },
  lastCarouselDataLoaded: 0,
  carouselData: null,
  marked: {},
};

/**
 * Built from the defaults, so a payload key that isn't among them never reaches the state.
 */
const allFields = Object.keys(initialState) as (keyof MotorState)[];

/** Puts the entry in the place of the one that it matches, or at the end. */
function replaceIn<Entry>(list: Entry[], entry: Entry, matches: (each: Entry) => boolean) {
  // The first match counts: in a list with ids 1 and 2, an entry with id 2 goes to index 1, and
  // one with id 3 is appended. The list is changed in place, so it must be a draft or a new array
  // that the caller then stores in the state.
  const index = list.findIndex(matches);
  if (index < 0) list.push(entry);
  else list[index] = entry;
}

export const motorSlice = createSlice({
  name: 'motorReducer',
  initialState,
  reducers: {
    stateChange: (state, { payload }: PayloadAction<Partial<MotorState> | undefined>) => {
      copyGiven(state, payload, allFields);
      // A time of 0 in the payload leaves a mark: { lastAllMotorLoaded: 0 } puts
      // `lastAllMotorLoaded: true` into `marked`.
      keepMarks(state, payload);
    },

    // If the selected vehicle goes, the first one left takes over: deleting 2 from 1, 2, 3 selects
    // 1, and deleting the only vehicle selects null.
    deleteVehicle: (state, { payload: id }: PayloadAction<Id>) => {
      const left = (state.vehicleDetailsResponse?.vehicleDetailsList ?? []).filter(
        (vehicle) => !sameId(vehicle.id, id),
      );
      // Without a response there is nothing to filter, and none is created.
      if (state.vehicleDetailsResponse) state.vehicleDetailsResponse.vehicleDetailsList = left;
      // The user may have selected another vehicle meanwhile.
      if (sameId(state.selectVehicleId, id)) state.selectVehicleId = left[0]?.id ?? null;
      state.lastAllMotorLoaded = now();
    },

    addVehicle: (state, { payload: vehicle }: PayloadAction<VehicleRecord | null | undefined>) => {
      if (!vehicle) return;
      const list = state.vehicleDetailsResponse?.vehicleDetailsList ?? [];
      replaceIn(list, vehicle, (each) => sameId(each.id, vehicle.id));
      // Needed when the list is new, since the array from `?? []` isn't part of the state until it
      // is stored here. Spreading a null response is allowed and adds nothing.
      state.vehicleDetailsResponse = { ...state.vehicleDetailsResponse, vehicleDetailsList: list };
      // Applies to a replaced vehicle as well as to an added one.
      state.selectVehicleId = vehicle.id ?? null;
      state.lastAllMotorLoaded = now();
    },

    markVehicleSeen: (state, { payload: ids }: PayloadAction<Id[] | null | undefined>) => {
      for (const id of ids ?? []) {
        // The flag is part of the search, so a vehicle that was seen before isn't found and the
        // time moves only when a flag really changes.
        const vehicle = state.vehicleDetailsResponse?.vehicleDetailsList?.find(
          (each) => sameId(each.id, id) && each.isNewVehicle,
        );
        if (!vehicle) continue;
        vehicle.isNewVehicle = false;
        state.lastAllMotorLoaded = now();
      }
    },

    refreshFastTagDetails: (
      state,
      {
        payload: { data, vehicleId, filteredFastagResponse },
      }: PayloadAction<{ data?: FastagRecord | null; vehicleId: Id; filteredFastagResponse?: unknown }>,
    ) => {
      const list = state.fastagDetailsResponse ?? [];
      const ofVehicle = (entry: FastagRecord) => sameId(entry.vehicleId, vehicleId);
      if (data) replaceIn(list, data, ofVehicle);
      // Without data the vehicle's entry is removed, unless `filteredFastagResponse` is given. For
      // vehicle 1 and the list [{ vehicleId: 1 }], neither of them gives an empty list, and
      // `filteredFastagResponse` alone keeps the list. Data has already been put in by the line
      // above.
      state.fastagDetailsResponse = data || filteredFastagResponse ? list : list.filter((entry) => !ofVehicle(entry));
      state.lastAllMotorLoaded = now();
    },

    refreshChallanDetails: (state, { payload: entry }: PayloadAction<VehicleChallans | null | undefined>) => {
      // Leaves a null response null and the time unmoved.
      if (!entry) return;
      const list = state.challansResponse?.allVehicleChallanDetails ?? [];
      replaceIn(list, entry, (each) => sameId(each.vehicleId, entry.vehicleId));
      state.challansResponse = { ...state.challansResponse, allVehicleChallanDetails: list };
      state.lastAllMotorLoaded = now();
    },

    markChallanPaid: (
      state,
      { payload: { challan, vehicleId } }: PayloadAction<{ challan?: ChallanRecord | null; vehicleId: Id }>,
    ) => {
      const challans = state.challansResponse?.allVehicleChallanDetails?.find((each) =>
        sameId(each.vehicleId, vehicleId),
      )?.challanDetails;
      // A vehicle without a challan list has nothing to search; -1 sends it to the same exit as a
      // challan that isn't found.
      const index = challans?.findIndex((each) => sameId(each.id, challan?.id)) ?? -1;
      // The challan must be listed already: unlike the refresh actions, this one never appends.
      if (!challans || !challan || index < 0) return;
      // The old challan is replaced whole, so the payload has to carry all its fields.
      challans[index] = challan;
      state.lastAllMotorLoaded = now();
    },

    setPUCReminderData: (state, { payload }: PayloadAction<PucReminder | null | undefined>) => {
      const vehicle = state.vehicleDetailsResponse?.vehicleDetailsList?.find((each) =>
        sameId(each.id, payload?.vehicleId),
      );
      if (!vehicle) return;
      // The payload comes last, so its fields win and the certificate's other fields stay. Unlike
      // in `stateChange`, a field that is present but undefined overwrites too.
      vehicle.pucDetails = { ...vehicle.pucDetails, ...payload };
      state.lastAllMotorLoaded = now();
    },

    // Without an entry, a null list still becomes an empty one and the time still moves.
    updateVehiclePolicyData: (state, { payload: entry }: PayloadAction<VehiclePolicies | null | undefined>) => {
      const list = state.vehiclePolicyDetailsResponse ?? [];
      if (entry) replaceIn(list, entry, (each) => sameId(each.vehicleId, entry.vehicleId));
      state.vehiclePolicyDetailsResponse = list;
      state.lastAllMotorLoaded = now();
    },

    updatePolicyCoverageData: (
      state,
      { payload }: PayloadAction<{ vehicleId: Id; policyId: Id; coverageDatails: CoverageItem[] }>,
    ) => {
      // Looks up the vehicle first and then its policy; a gap at either step gives undefined, and
      // the change is dropped.
      const policy = state.vehiclePolicyDetailsResponse
        ?.find((each) => sameId(each.vehicleId, payload.vehicleId))
        ?.vehiclePolicyDetailsList?.find((each) => sameId(each.id, payload.policyId));
      if (!policy) return;
      // Replaces the whole coverage list. Callers must spell the payload key as it stands here,
      // `coverageDatails`.
      policy.coverageDetails = payload.coverageDatails;
      state.lastAllMotorLoaded = now();
    },

    beginLoad,
    // Brings the load time back to 0, so the next load isn't held back by an old time.
    reset: () => initialState,
  },
});

export const motorAction = motorSlice.actions;
export const motorReducer = motorSlice.reducer;
