import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { InsurerPlan } from '@/api/types/policies';
import { merge } from '../factories';

export interface VehicleCatalog {
  make: string[];
  /** By make. */
  model: Record<string, string[]>;
  /** By make, an underscore and model. */
  variant: Record<string, string[]>;
}

export interface CatalogState {
  planList: InsurerPlan[];
  car: VehicleCatalog;
  bike: VehicleCatalog;
}

const emptyCatalog: VehicleCatalog = { make: [], model: {}, variant: {} };
const initialState: CatalogState = { planList: [], car: emptyCatalog, bike: emptyCatalog };

export const catalogSlice = createSlice({
  name: 'catalog',
  initialState,
  reducers: {
    stateChange: merge<CatalogState>,

    changeVehicleData: (
      state,
      {
        payload: { vehicleType, dataType, data, keyName },
      }: PayloadAction<{
        vehicleType: 'car' | 'bike';
        dataType: keyof VehicleCatalog;
        data: string[];
        keyName?: string;
      }>,
    ) => {
      const catalog = state[vehicleType];
      if (dataType === 'make') catalog.make = data;
      else if (keyName) catalog[dataType][keyName] = data;
    },

    reset: () => initialState,
  },
});
export const catalogAction = catalogSlice.actions;
