import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AddedVehicle, ConfirmedVehicle, VehicleRecord } from '@/api/types/motorClub';
import { copyGiven } from '../given';

export interface MotorAddState extends Required<AddedVehicle> {
  /** How the vehicle came in: typed, found and confirmed, or found and to be confirmed. */
  addType: 'manual' | 'found' | 'needsReview';
  addedVehicalDetails: ConfirmedVehicle | null;
  /** The vehicles found for the user. */
  vehiclesList: VehicleRecord[];
}

const initialState: MotorAddState = {
  rcNumber: '',
  addType: 'manual',
  vehicleDetails: null,
  isWrongVehicleInformation: false,
  isVehicleAlreadyPresent: false,
  isVehicleOwnerKnown: false,
  isDeletedVehicle: false,
  addedVehicalDetails: null,
  vehiclesList: [],
};

const fields = Object.keys(initialState) as (keyof MotorAddState)[];

export const motorAddSlice = createSlice({
  name: 'motorAddReducer',
  initialState,
  reducers: {
    changeRCNumber: (state, { payload }: PayloadAction<string>) => {
      state.rcNumber = payload;
    },
    stateChange: (state, { payload }: PayloadAction<Partial<MotorAddState> | null | undefined>) => {
      copyGiven<MotorAddState>(state, payload, fields);
    },
    initializeFound: (_, { payload }: PayloadAction<Partial<MotorAddState>>) => ({ ...initialState, ...payload }),
    reset: () => initialState,
  },
});
export const motorAddAction = motorAddSlice.actions;
