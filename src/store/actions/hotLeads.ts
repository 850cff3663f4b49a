import {
  callGetHotLeadsCategoryDataApi,
  callGetMotorPoliciesForRenewalApi,
  callGetUserProfileDataApi,
  callSaveHotLeadsApi,
  callUpdateHotLeadsTimeSlotApi,
} from '@/api';
import type { Id } from '@/api/types/common';
import type { HotLeadRequest, LeadSlotBooking } from '@/api/types/leads';
import { now } from '@/common/clock';
import { sameId } from '@/common/ids';
import { callTime } from '@/common/rules/dates';
import { turns } from '@/common/turns';
import type { OpenLead } from '@/navigation/params/leads';
import { sameScreen } from '@/navigation/sameScreen';
import { action, BookLeadSlotApi, BookLeadSlotSliceActions, getLeadBannerApi, store } from '..';
import { isMade } from '../notices';
import { dispatch, request } from './request';

const { stateChange, updateLeadSlot } = action.hotLeadAction;

/**
 * Sends the lead in the user's name, and gives the parameters of "GetSlotsNewBooking", where its call is booked. If a
 * call is booked already, a dialog says so, unless the user has left the screen meanwhile.
 */
export async function saveHotLeadsAsyncAction(lead: HotLeadRequest): Promise<OpenLead> {
  const isStillThere = sameScreen();
  const { fullName, mobileNumber } = store.getState().authState.userDetails ?? {};
  // The server keeps one request for each category: it has to be the last one.
  const oneByOne = turns(`lead ${lead.category}`);
  const { data } = await request(
    oneByOne(() => callSaveHotLeadsApi({ ...lead, name: fullName || '', number: mobileNumber || '' })),
    (leadResponse) => {
      dispatch(stateChange({ leadResponse }));
      void dispatch(getLeadBannerApi());
    },
    ({ response }) => {
      const reason = response?.data?.data;
      const isBooked = typeof reason === 'object' && reason?.isSlotBooked;
      if (isBooked && isStillThere()) dispatch(stateChange({ bookedModalOpen: true }));
    },
  );
  return { leadId: data?.data?.leadId, category: lead.category };
}

/** One booking after the other, so that the time that was chosen last counts. */
const inTurn = turns('leadCall');

/**
 * Books the call about a lead, or moves it, and gives whether it is booked. A failure is shown.
 */
export const bookLeadCall = (booking: LeadSlotBooking, isReschedule: boolean) =>
  inTurn(() => book(booking, isReschedule));

async function book(booking: LeadSlotBooking, isReschedule: boolean) {
  const reply = await dispatch(BookLeadSlotApi(booking, isReschedule));
  const isBooked = await isMade(reply, async () => {
    const { bookedSlotList } = (await dispatch(getLeadBannerApi()))?.data?.data ?? {};
    const slotStartDateTime = bookedSlotList?.find(({ leadId }) => sameId(leadId, booking.leadId))?.callStartDateTime;
    const isThere = callTime(slotStartDateTime) === callTime(`${booking.slotDate}T${booking.slotStartTime}`);
    // The confirmation shows the time of the reply, which was lost.
    if (isThere && reply?.status !== 200) dispatch(BookLeadSlotSliceActions.BookLeadSlotSuccess({ slotStartDateTime }));
    return isThere;
  });
  const { leadResponse } = store.getState().hotLeadState;
  if (isBooked && sameId(leadResponse?.leadId, booking.leadId)) dispatch(updateLeadSlot());
  return isBooked;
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
    dispatch(
      stateChange({ categories: data?.categories?.filter(({ name }) => name) ?? [], lastCategoryUpdated: now() }),
    ),
  );
