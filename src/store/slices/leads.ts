import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api';
import type { HotLeadCategory, LeadProfile, MotorRenewals, SavedLead } from '@/api/types/leads';
import { isBlank } from '@/common/rules/field';
import { body, bodyData, fetcher, wrappingFetcher } from '../fetcher';
import { type BodyOf, type DataOf, fetchSlice, merge, type Reason, triple, type Wrapped } from '../fetchSlice';
import { beginLoad, keepMarks, type Marks } from '../given';

export const talktoUsSlice = fetchSlice<Wrapped<BodyOf<typeof api.talktoUsOption>>>()('TalktoUs', triple('talktoUs'));
export const talktoUsActions = talktoUsSlice.actions;
export const talktoUsCall = wrappingFetcher(talktoUsSlice, api.talktoUsOption, body);

export const createLeadSlice = fetchSlice<Wrapped<BodyOf<typeof api.CreateLead>>>()('CreateLead', triple('CreateLead'));
export const CreateLeadActions = createLeadSlice.actions;
export const CreateLeadCall = wrappingFetcher(createLeadSlice, api.CreateLead, body);

/** A request from the risk report. Its screen reads the reply, and the store keeps nothing of it. */
export const getLeadOnBoardSlice = fetchSlice<Wrapped<DataOf<typeof api.getLeadOnBoardRA> | null>>()(
  'GetLeadOnBoard',
  triple('getLeadOnBoard'),
);
export const getLeadOnBoardActions = getLeadOnBoardSlice.actions;
export const getLeadOnBoardApi = wrappingFetcher(getLeadOnBoardSlice, api.getLeadOnBoardRA, bodyData);

export const portfolioReviewSlice = fetchSlice<DataOf<typeof api.getPortFolioReviewDetailsCalling>, Wrapped<Reason>>()(
  'getPortFolioReviewDetails',
  triple('getPortFolioReviewDetails'),
  { stamp: true },
);
export const getPortFolioReviewDetailsActions = portfolioReviewSlice.actions;
export const getPortFolioReviewDetailsApi = fetcher(
  portfolioReviewSlice,
  api.getPortFolioReviewDetailsCalling,
  bodyData,
  { wrapFailure: true },
);

export const getSlotBookingsSlice = fetchSlice<DataOf<typeof api.getSlotBookingsCalling>, Wrapped<Reason>>()(
  'getSlotBookings',
  triple('getSlotBookings'),
);
export const getSlotBookingsActions = getSlotBookingsSlice.actions;
export const getSlotBookingsApi = fetcher(getSlotBookingsSlice, api.getSlotBookingsCalling, bodyData, {
  wrapFailure: true,
});

/** Its flag books a new slot. The flag of `BookLeadSlotApi` moves a booked slot. */
export const bookSlotSlice = fetchSlice<DataOf<typeof api.bookSlotCalling>, Wrapped<Reason>>()(
  'BookSlot',
  triple('BookSlot'),
);
export const BookSlotSliceActions = bookSlotSlice.actions;
export const BookSlotApi = fetcher(bookSlotSlice, api.bookSlotCalling, bodyData, { wrapFailure: true });

export const bookLeadSlotSlice = fetchSlice<DataOf<typeof api.bookLeadSlotCalling>, Wrapped<Reason>>()(
  'BookLeadSlot',
  triple('BookLeadSlot'),
);
export const BookLeadSlotSliceActions = bookLeadSlotSlice.actions;
export const BookLeadSlotApi = fetcher(bookLeadSlotSlice, api.bookLeadSlotCalling, bodyData, { wrapFailure: true });

/** The free slots, for motor leads or for all others. */
export const getLeadSlotBookingsSlice = fetchSlice<DataOf<typeof api.getLeadSlotBookingsCalling>, Wrapped<Reason>>()(
  'getLeadSlotBookings',
  triple('getLeadSlotBookings'),
  { owned: true },
);
export const getLeadSlotBookingsActions = getLeadSlotBookingsSlice.actions;
export const getLeadSlotBookingsApi = fetcher(getLeadSlotBookingsSlice, api.getLeadSlotBookingsCalling, bodyData, {
  wrapFailure: true,
});

export const getLeadBannerSlice = fetchSlice<DataOf<typeof api.getLeadBannerCalling>, Wrapped<Reason>>()(
  'getLeadBanner',
  triple('getLeadBanner'),
);
export const getLeadBannerActions = getLeadBannerSlice.actions;
export const getLeadBannerApi = fetcher(getLeadBannerSlice, api.getLeadBannerCalling, bodyData, { wrapFailure: true });

/** The lead that was saved last, or whose call the user wants to move. */
export interface LeadResponse extends SavedLead {
  /** The lead's call slot has been updated. */
  leadUpdated?: boolean;
}

export interface HotLeadState {
  categories: HotLeadCategory[];
  // Times of the last load in milliseconds.
  lastCategoryUpdated: number;
  lastMotorDataUpdated: number;
  lastUserPrefillDataUpdated: number;
  /** See `keepMarks`. */
  marked: Marks;
  motorData: MotorRenewals;
  /** The user's profile values by the name of their form field. */
  prefillUserData: LeadProfile;
  /** The form being filled, and its number: another one may be begun before it is sent. */
  userInputData: { category?: string; [field: string]: unknown };
  draft: number;
  leadResponse: LeadResponse | null;
  bookedModalOpen: boolean;
}

const noLead: HotLeadState = {
  categories: [],
  lastCategoryUpdated: 0,
  lastMotorDataUpdated: 0,
  lastUserPrefillDataUpdated: 0,
  marked: {},
  motorData: { currentMotorPolicies: [], expiredMotorPolicies: [] },
  prefillUserData: {},
  userInputData: {},
  draft: 0,
  leadResponse: null,
  bookedModalOpen: false,
};

/** The answers that the form of a category begins with: what is known of the user. */
export function firstAnswers({ categories, prefillUserData }: HotLeadState, category: string) {
  const answers: HotLeadState['userInputData'] = { category };
  const fields = categories.find(({ name }) => name === category)?.form_data?.fields ?? [];
  for (const { fieldName, type } of fields) {
    const known = prefillUserData[fieldName];
    if (!isBlank(known)) answers[fieldName] = known;
    else if (type === 'boolean') answers[fieldName] = false;
  }
  return answers;
}

export const hotLeadSlice = createSlice({
  name: 'hotLeadState',
  initialState: noLead,
  reducers: {
    stateChange: (state, change: PayloadAction<Partial<HotLeadState> | undefined>) => {
      merge(state, change);
      keepMarks(state, change.payload);
    },
    beginLoad,
    inputChange: (state, { payload }: PayloadAction<Record<string, unknown> | undefined>) => {
      Object.assign(state.userInputData, payload);
    },
    /** Starts the form of a category. */
    changeCategory: (state, { payload }: PayloadAction<string>) => {
      state.userInputData = firstAnswers(state, payload);
      state.draft += 1;
    },
    updateLeadSlot: (state) => {
      if (state.leadResponse) state.leadResponse.leadUpdated = true;
    },
    reset: ({ draft }) => ({ ...noLead, draft: draft + 1 }),
  },
});
export const hotLeadAction = hotLeadSlice.actions;
