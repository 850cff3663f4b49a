/*
 * Holds the fuel prices for a place and month, the months on offer and two load times.
 * `stateChange` copies the given fields over the state, and `reset` puts the defaults back.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FuelMonths, FuelPrices } from '@/api/types/motorClub';
import { copyGiven } from '../given';

/** Prices are in rupees, per litre and, for CNG, per kilogram. */
export interface FuelState extends Required<FuelPrices & FuelMonths> {
  lastLoaded: number;
  lastAvailableMonthsLoaded: number;
}

/** Shown until the first prices arrive. */
const initialState: FuelState = {
  selectedMonth: 'August',
  state: 'Delhi',
  city: 'New Delhi',
  petrolPrice: 102.3,
  cngPrice: 89.5,
  dieselPrice: 96.8,
  dataFetchDate: '2024-05-06',
  lastLoaded: 0,
  availableMonths: [],
  lastAvailableMonthsLoaded: 0,
};

/**
 * The defaults double as the list of fields that `stateChange` may copy. `lastLoaded` is left out,
 * so nine of the ten keys remain.
 */
const fields = (Object.keys(initialState) as (keyof FuelState)[]).filter((field) => field !== 'lastLoaded');

export const fuelSlice = createSlice({
  name: 'fuelReducer',
  initialState,
  reducers: {
    stateChange: (state, { payload }: PayloadAction<Partial<FuelState> | null | undefined>) => {
      copyGiven<FuelState>(state, payload, fields);
    },
    reset: () => initialState,
  },
});
export const fuelAction = fuelSlice.actions;
