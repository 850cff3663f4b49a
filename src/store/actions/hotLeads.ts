import {
  callGetHotLeadsCategoryDataApi,
  callGetMotorPoliciesForRenewalApi,
  callGetUserProfileDataApi,
  callSaveHotLeadsApi,
  callUpdateHotLeadsTimeSlotApi,
} from '@/api';
import type { Id } from '@/api/types/common';
import type { HotLeadRequest } from '@/api/types/leads';
import { now } from '@/common/clock';
import { action, store } from '..';
import { dispatch, request } from './request';

const { stateChange, updateLeadSlot } = action.hotLeadAction;

/** Sends the lead in the user's name. Where a request is open already, the dialog that says so opens. */
export function saveHotLeadsAsyncAction(lead: HotLeadRequest) {
  const { fullName, mobileNumber } = store.getState().authState.userDetails ?? {};
  return request(
    callSaveHotLeadsApi({ ...lead, name: fullName || '', number: mobileNumber || '' }),
    (leadResponse) => dispatch(stateChange({ leadResponse })),
    ({ response }) => {
      const reason = response?.data?.data;
      if (typeof reason === 'object' && reason?.isSlotBooked) dispatch(stateChange({ bookedModalOpen: true }));
    },
  );
}

export const updateHotLeadTimeSlotAsyncAction = (slot: { leadId: Id; preferredTimeSlot: string }) =>
  request(callUpdateHotLeadsTimeSlotApi(slot), () => dispatch(updateLeadSlot()));

export const getUserProfileDataAsyncAction = () =>
  request(callGetUserProfileDataApi(), (profile) =>
    dispatch(stateChange({ prefillUserData: profile ?? {}, lastUserPrefillDataUpdated: now() })),
  );

export const getMotorPoliciesForRenewalAsyncAction = () =>
  request(callGetMotorPoliciesForRenewalApi(), (motorData) =>
    dispatch(stateChange({ motorData: motorData ?? {}, lastMotorDataUpdated: now() })),
  );

export const getHotLeadsCategoryDataAsyncAction = () =>
  request(callGetHotLeadsCategoryDataApi(), (data) =>
    dispatch(stateChange({ categories: data?.categories ?? [], lastCategoryUpdated: now() })),
  );
