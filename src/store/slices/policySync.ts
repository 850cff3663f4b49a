import type { PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api';
import type { SyncCounts } from '@/api/types/policyImports';
import { now } from '@/common/clock';
import { body, bodyData, fetcher } from '../fetcher';
import { type BodyOf, type DataOf, fetchSlice, triple } from '../fetchSlice';

export const getWhatsappEnableSlice = fetchSlice<BodyOf<typeof api.getWhatsappEnableCalling>>()(
  'getWhatsappEnable',
  triple('getWhatsappEnable'),
);
export const getWhatsappEnableActions = getWhatsappEnableSlice.actions;
export const getWhatsappEnableApi = fetcher(getWhatsappEnableSlice, api.getWhatsappEnableCalling, body);

/** How much of one import waits for the user. */
export interface ActionCounts {
  familyActionCount?: number;
  policyActionCount?: number;
  lastModifiedAt: number;
}

export const getPolicyStatusSlice = fetchSlice<DataOf<typeof api.getPolicyStatusCalling>>()(
  'PolicyStatus',
  triple('getPolicyStatus'),
  { dropData: true },
  {
    /** By sync event. */
    fields: { currentSyncData: null as Record<string, ActionCounts> | null },
    operations: {
      updateLatestStatusCount: (
        state,
        {
          payload: { obj, syncEventId },
        }: PayloadAction<{ obj?: SyncCounts | null; syncEventId?: number | string | null }>,
      ) => {
        state.currentSyncData ??= {};
        if (!syncEventId) return;
        state.currentSyncData[syncEventId] = {
          familyActionCount: obj?.famMemberActionRequiredCount,
          policyActionCount: obj?.policyActionRequiredCount,
          lastModifiedAt: now(),
        };
      },
    },
  },
);
export const getPolicyStatusActions = getPolicyStatusSlice.actions;
export const policyStatusAction = getPolicyStatusActions;
export const getPolicyStatusApi = fetcher(getPolicyStatusSlice, api.getPolicyStatusCalling, bodyData);

/** What one sync event found. */
export const getFamilyReviewSyncDataSlice = fetchSlice<DataOf<typeof api.getFamilyReviewSyncDataCalling>>()(
  'FamilyReviewSyncData',
  triple('getFamilyReviewSyncData'),
  { dropData: true, owned: true },
);
export const getFamilyReviewSyncDataActions = getFamilyReviewSyncDataSlice.actions;
export const getFamilyReviewSyncDataApi = fetcher(
  getFamilyReviewSyncDataSlice,
  api.getFamilyReviewSyncDataCalling,
  bodyData,
  { owner: ([syncEventId]) => [syncEventId] },
);
