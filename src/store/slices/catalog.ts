import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { merge } from '../factories';

export interface VehicleCatalog {
  make: unknown[];
  /** By make. */
  model: Record<string, unknown[]>;
  /** By make, an underscore and model. */
  variant: Record<string, unknown[]>;
}

export interface CatalogState {
  planList: unknown[];
  car: VehicleCatalog;
  bike: VehicleCatalog;
  [vehicleType: string]: VehicleCatalog | unknown[];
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
      }: PayloadAction<{ vehicleType: string; dataType: keyof VehicleCatalog; data: unknown[]; keyName?: string }>,
    ) => {
      const catalog = (state[vehicleType] ?? { make: [], model: {}, variant: {} }) as VehicleCatalog;
      state[vehicleType] = catalog;
      if (dataType === 'make') catalog.make = data;
      else if (keyName) catalog[dataType] = { ...catalog[dataType], [keyName]: data };
    },

    reset: () => initialState,
  },
});
export const catalogAction = catalogSlice.actions;
