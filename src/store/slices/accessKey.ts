import { createSlice } from '@reduxjs/toolkit';
import * as api from '@/api';
import type { Id } from '@/api/types/common';
import { body, fetcher } from '../fetcher';
import { type BodyOf, fetchSlice, loader, merge } from '../fetchSlice';

type Family = BodyOf<typeof api.getAllFamilyMembersDetails>;

export const familyMembersSlice = fetchSlice<Family | { familyMemberList: never[]; data?: undefined }>()(
  'GetAll Family Members',
  loader('allFamilyMembersDetails'),
  { data: { familyMemberList: [] }, stamp: true, keepError: true, dropData: true },
);
export const getAllFamilyMembersActions = familyMembersSlice.actions;
export const getAllFamilyMembersData = fetcher(familyMembersSlice, api.getAllFamilyMembersDetails, body);

export const policyDetailsSlice = fetchSlice<BodyOf<typeof api.getPolicyDetails>>()(
  'Get Policy Details',
  loader('policyDetails'),
  { keepError: true, owned: true },
);
export const getPolicyDetailsActions = policyDetailsSlice.actions;
export const getPolicyDetailsValue = fetcher(policyDetailsSlice, api.getPolicyDetails, body);

export const historyDetailsSlice = fetchSlice<BodyOf<typeof api.getPolicyHistoryDetails>>()(
  'Get Policy History',
  loader('policyHistoryDetails'),
  { keepError: true, dropData: true, owned: true },
);
export const historyDetailsActions = historyDetailsSlice.actions;
export const getPolicyHistoryDetailsValue = fetcher(historyDetailsSlice, api.getPolicyHistoryDetails, body);

export const clientAccessDetailsSlice = fetchSlice<BodyOf<typeof api.getClientAccessDetails>>()(
  'Get Client Access',
  loader('getClientAccess'),
  // A load that began before an access was switched may end after it.
  { keepError: true, dropData: true, latest: true },
);
export const getClientAccessDetailsActions = clientAccessDetailsSlice.actions;
export const getClientAccessDetailsValue = fetcher(clientAccessDetailsSlice, api.getClientAccessDetails, body);

export const accessKeyCarouselSlice = fetchSlice<BodyOf<typeof api.getAccessKeyCarouselDetails>>()(
  'AccessKey Carousel',
  loader('accessKeyCarouselDetails'),
  { keepError: true, dropData: true },
);
export const accessKeyCarouselDataActions = accessKeyCarouselSlice.actions;
export const getAccessKeyCarouselData = fetcher(accessKeyCarouselSlice, api.getAccessKeyCarouselDetails, body);

/** The policies that a member can see, by id. */
export type SharedPolicies = Partial<Record<string, true>>;
interface Shown {
  shared: SharedPolicies;
}

export interface AccessKeyState {
  /** Ids of the policies ticked for sharing. */
  selectedPolicies: Id[];
  /** By the member's id: the saves since the last one that the server has confirmed, from what was seen to what was sent. */
  sent: Partial<Record<string, { seen: Shown; mine: Shown }[]>>;
}

const initialState: AccessKeyState = { selectedPolicies: [], sent: {} };

export const accessKeySlice = createSlice({
  name: 'accessKey',
  initialState,
  reducers: { stateChange: merge<AccessKeyState>, reset: () => initialState },
});
export const accessKeyAction = accessKeySlice.actions;
