import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api';
import { bodyData, fetcher } from '../fetcher';
import { type DataOf, fetchSlice, triple } from '../fetchSlice';

export interface Position {
  latitude: number;
  longitude: number;
  /** Empty for a position that the device found. */
  locationName: string;
}

export interface LocationState extends Position {
  locationEnabled: boolean;
  /** A position has been set since the last reset. */
  manualLocationSet: boolean;
  /** The phone was asked for a newer position, and hasn't found one yet. */
  isOld?: boolean;
}

/** 0, 0 means that no position is known. */
const noPosition: Position = { latitude: 0, longitude: 0, locationName: '' };

export const locationSlice = createSlice({
  name: 'location',
  initialState: { ...noPosition, locationEnabled: true, manualLocationSet: false } as LocationState,
  reducers: {
    updateLocation: (
      state,
      {
        payload: { latitude, longitude, locationName, locationEnabled },
      }: PayloadAction<Position & { locationEnabled?: boolean }>,
    ) => ({
      latitude,
      longitude,
      locationName,
      locationEnabled: locationEnabled ?? state.locationEnabled,
      manualLocationSet: true,
    }),
    resetLocation: () => ({ ...noPosition, locationEnabled: false, manualLocationSet: false }),
    setLocationEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.locationEnabled = payload;
    },
    positionAged: (state) => {
      state.isOld = true;
    },
  },
});
export const updateLocation = locationSlice.actions.updateLocation;
export const resetLocation = locationSlice.actions.resetLocation;
export const setLocationEnabled = locationSlice.actions.setLocationEnabled;
export const positionAged = locationSlice.actions.positionAged;

type Place = DataOf<typeof api.locDetails> | Record<string, never>;
type Suggestions = DataOf<typeof api.autocompleteLoction> | Record<string, never>;
type Places = DataOf<typeof api.getNearbyMaps>;

/** These slices take their data in a record, and none as an empty record. */
const success = <Data>(
  state: { data: Data | Record<string, never> | null; isLoading: boolean; error: unknown },
  { payload }: PayloadAction<{ data?: Data | null }>,
) => {
  state.data = payload.data ?? {};
  state.isLoading = false;
  state.error = null;
};

/** The place of the position. */
export const getMapsDetailsSlice = fetchSlice<Place>()(
  'locationDetails',
  triple('fetchLocationDetails'),
  { data: {}, latest: true },
  { operations: { fetchLocationDetailsSuccess: success<Place> } },
);
export const locationDetailsActions = getMapsDetailsSlice.actions;
export const fetchLocationDetails = fetcher(getMapsDetailsSlice, api.locDetails, (reply) => ({
  data: bodyData(reply),
}));

/** The suggestions of the place search. */
export const autoCompleteSearchSlice = fetchSlice<Suggestions>()(
  'autoCompleteSearch',
  triple('fetchAutoCompleteSearch'),
  { data: {}, latest: true },
  { operations: { fetchAutoCompleteSearchSuccess: success<Suggestions> } },
);
export const autoCompleteSearchActions = autoCompleteSearchSlice.actions;
export const fetchAutoCompleteSearch = fetcher(autoCompleteSearchSlice, api.autocompleteLoction, (reply) => ({
  data: bodyData(reply),
}));

type Point = Pick<Position, 'latitude' | 'longitude'>;

/** Places near the position, by their kind; `near` holds the position of each list's search. */
export const nearbyMapsSlice = fetchSlice<Record<string, Places>>()(
  'nearbyMaps',
  triple('fetchNearbyMaps'),
  { data: { hospital: [], ambulance: [], gas_station: [], car_repair: [] }, latest: true },
  {
    fields: { near: {} as Record<string, Point | undefined> },
    operations: {
      fetchNearbyMapsSuccess: (
        state,
        {
          payload: { data, placeType, near },
        }: PayloadAction<{ data?: Places | null; placeType: string; near?: Point }>,
      ) => {
        // An answer without a list doesn't mean that nothing is near.
        if (data) {
          state.data = { ...state.data, [placeType]: data };
          state.near[placeType] = near;
        }
        state.isLoading = false;
        state.error = null;
      },
    },
  },
);
export const nearbyMapsActions = nearbyMapsSlice.actions;

/** A search with a keyword is filed under the keyword. */
const kindOf = ([, , placeType, keyword]: Parameters<typeof api.getNearbyMaps>) => keyword || placeType;

export const fetchNearbyMaps = fetcher(
  nearbyMapsSlice,
  api.getNearbyMaps,
  (reply, args) => ({
    data: bodyData(reply),
    placeType: kindOf(args),
    near: { latitude: args[0], longitude: args[1] },
  }),
  { place: kindOf },
);
