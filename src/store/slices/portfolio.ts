import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api';
import { body, bodyData, fetcher, wrappingFetcher } from '../fetcher';
import { type BodyOf, type DataOf, fetchSlice, loader, triple, type Wrapped } from '../fetchSlice';
import { beginLoad, type Marks } from '../given';
import { showFailure } from '../notices';

export const dashboardDataSlice = fetchSlice<DataOf<typeof api.getDashboardData>>()(
  'Dashboard',
  triple('fetchDashboardData'),
  { stamp: true, latest: true },
  {
    /** See `keepMarks`. */
    fields: { marked: {} as Marks },
    operations: {
      beginLoad,
      /** Marks the summary as stale, so that it is loaded again. */
      reloadDashboardData: (state) => {
        state.marked.lastLoaded = true;
        state.lastLoaded = 0;
        state.isLoading = false;
      },
    },
  },
);
export const dashboardActions = dashboardDataSlice.actions;
export const fetchDashboardData = fetcher(dashboardDataSlice, api.getDashboardData, bodyData);

export const getCategorySlice = fetchSlice<Wrapped<DataOf<typeof api.callGetCategoryDetails> | null>>()(
  'GetCategory Details',
  loader('getCategoryDetails'),
  { stamp: true, keepError: true },
);
export const getCategoryDetailsActions = getCategorySlice.actions;
export const getCategoryDetailsValue = wrappingFetcher(getCategorySlice, api.callGetCategoryDetails, bodyData, {
  refused: showFailure,
});

export const carouselDataSlice = fetchSlice<DataOf<typeof api.getCarouselData>>()(
  'CarouselData',
  triple('fetchCarouselData'),
);
export const carouselDataActions = carouselDataSlice.actions;
export const carouselDataValue = fetcher(carouselDataSlice, api.getCarouselData, bodyData);

export const dashboardContentSlice = fetchSlice<DataOf<typeof api.getDashboardContentData>>()(
  'getDashboardContent',
  triple('getDashboardContent'),
);
export const getDashboardContentActions = dashboardContentSlice.actions;
export const DashboardContent = fetcher(dashboardContentSlice, api.getDashboardContentData, bodyData);

export const upcomingPolicySlice = fetchSlice<BodyOf<typeof api.upcomingPolicy>>()(
  'getUpcomingPolicies',
  triple('fetchUpcomingPolicies'),
);
export const getUpcomingPoliciesActions = upcomingPolicySlice.actions;
export const fetchUpcomingPolicies = fetcher(upcomingPolicySlice, api.upcomingPolicy, body);

const noMessage = { message: null as string | null };

export const toastSlice = createSlice({
  name: 'toast',
  initialState: noMessage,
  reducers: {
    addMessage: (state, { payload }: PayloadAction<string>) => {
      state.message = payload;
    },
    removeMessage: (state) => {
      state.message = null;
    },
    reset: () => noMessage,
  },
});
export const toastAction = toastSlice.actions;
