import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { InsurerPlan } from '@/api/types/policies';
import { merge } from '../fetchSlice';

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
        vehicleType: string;
        dataType: keyof VehicleCatalog;
        data: string[];
        keyName?: string;
      }>,
    ) => {
      // A type other than these two gets an entry of its own.
      const catalogs = state as unknown as Record<string, VehicleCatalog | undefined>;
      catalogs[vehicleType] ??= { ...emptyCatalog };
      const catalog = catalogs[vehicleType];
      if (dataType === 'make') catalog.make = data;
      else if (keyName) catalog[dataType] = { ...catalog[dataType], [keyName]: data };
    },

    reset: () => initialState,
  },
});
export const catalogAction = catalogSlice.actions;
