/*
 * Fetches policy details through two request slices, and keeps details in a third one,
 * `kypTemplate`, by owner and policy id. `saveKypData` files the data there with the time, and
 * `updateVariantKypData` changes the plan variant of an entry that is already filed, so it does
 * nothing before a save.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api';
import type { Id } from '@/api/types/common';
import type { KypData } from '@/api/types/policies';
import { now } from '@/common/clock';
import { bodyData, fetcher } from '../fetcher';
import { type DataOf, fetchSlice, merge, triple } from '../fetchSlice';

export const knowYourPolicySlice = fetchSlice<DataOf<typeof api.knowYourPolicyCalling>>()(
  'knowYourPolicy',
  triple('knowYourPolicy'),
);
export const knowYourPolicyActions = knowYourPolicySlice.actions;
export const knowYourPolicyApi = fetcher(knowYourPolicySlice, api.knowYourPolicyCalling, bodyData);

export const healthKypDataSlice = fetchSlice<DataOf<typeof api.healthKypDataCalling>>()(
  'HealthKypData',
  triple('healthKypData'),
);
export const healthKypDataActions = healthKypDataSlice.actions;
export const healthKypDataApi = fetcher(healthKypDataSlice, api.healthKypDataCalling, bodyData);

export interface KypEntry {
  data?: KypData;
  lastKypLoaded?: number;
}

export type PortfolioOwner = 'self' | 'family';

/** By owner and policy id. An entry without data counts as missing. */
export type KypTemplateState = Partial<Record<PortfolioOwner, Record<string, KypEntry>>>;

interface KypKey {
  portfolioBelongsTo?: PortfolioOwner;
  policyId?: Id | null;
}

const initialState: KypTemplateState = {};

export const kypTemplateSlice = createSlice({
  name: 'kypTemplate',
  initialState,
  reducers: {
    saveKypData: (
      state,
      { payload: { portfolioBelongsTo, policyId, data } }: PayloadAction<KypKey & { data?: KypData | null }>,
    ) => {
      // Tests for truthiness, so an id of 0 is dropped just like a missing one.
      if (!portfolioBelongsTo || !policyId) return;
      const entries = state[portfolioBelongsTo] ?? {};
      // A record created on the line above must be attached to the state, or the entry written
      // next would be lost.
      state[portfolioBelongsTo] = entries;
      // Missing data never wipes an entry: if policy 7 has data, null leaves both data and time
      // untouched. For an unknown policy it files an empty entry.
      if (data) entries[policyId] = { data, lastKypLoaded: now() };
      else entries[policyId] ??= {};
    },
    updateVariantKypData: (
      state,
      {
        payload: { portfolioBelongsTo, policyId, selectedPlanVariant },
      }: PayloadAction<KypKey & { selectedPlanVariant?: string }>,
    ) => {
      const entry = portfolioBelongsTo && policyId ? state[portfolioBelongsTo]?.[policyId] : undefined;
      if (!entry) return;
      // An empty entry has no data yet; spreading undefined is allowed and adds nothing.
      entry.data = { ...entry.data, planVariant: selectedPlanVariant };
      entry.lastKypLoaded = now();
    },
    stateChange: merge<KypTemplateState>,
    reset: () => initialState,
  },
});
export const kypTemplateAction = kypTemplateSlice.actions;
