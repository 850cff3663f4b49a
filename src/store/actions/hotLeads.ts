import {
  callGetHotLeadsCategoryDataApi,
  callGetMotorPoliciesForRenewalApi,
  callGetUserProfileDataApi,
  callSaveHotLeadsApi,
  callUpdateHotLeadsTimeSlotApi,
} from '@/api';
import { now } from '@/common/clock';
import { action, store } from '..';
import { put, request } from './request';

const { stateChange, updateLeadSlot } = action.hotLeadAction;

/** Sends the lead in the user's name. Where a request is open already, the dialog that says so opens. */
export function saveHotLeadsAsyncAction(lead: Record<string, unknown>) {
  const { fullName, mobileNumber } = store.getState().authState.userDetails ?? {};
  return request(
    callSaveHotLeadsApi({ ...lead, name: fullName || '', number: mobileNumber || '' }),
    (leadResponse) => put(stateChange({ leadResponse })),
    ({ response }) => {
      if (response?.data?.data?.isSlotBooked) put(stateChange({ bookedModalOpen: true }));
    },
  );
}

export const updateHotLeadTimeSlotAsyncAction = (slot: { leadId: number | string; preferredTimeSlot: unknown }) =>
  request(callUpdateHotLeadsTimeSlotApi(slot), () => put(updateLeadSlot()));

export const getUserProfileDataAsyncAction = () =>
  request(callGetUserProfileDataApi(), (profile) =>
    put(stateChange({ prefillUserData: profile ?? {}, lastUserPrefillDataUpdated: now() })),
  );

export const getMotorPoliciesForRenewalAsyncAction = () =>
  request(callGetMotorPoliciesForRenewalApi(), (motorData) =>
    put(stateChange({ motorData: motorData ?? {}, lastMotorDataUpdated: now() })),
  );

export const getHotLeadsCategoryDataAsyncAction = () =>
  request(callGetHotLeadsCategoryDataApi(), (data) =>
    put(stateChange({ categories: data?.categories ?? [], lastCategoryUpdated: now() })),
  );
