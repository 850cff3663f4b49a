/*
 * Loads the quiz and stamps a successful load with the time of the app's clock, while a failure
 * drops the old quiz and sets the stamp back to 0.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api';
import { now } from '@/common/clock';
import { bodyData, fetcher } from '../fetcher';
import { type DataOf, fetchSlice, type Reason, triple } from '../fetchSlice';

type Quiz = DataOf<typeof api.getQuizData>;

export const getQuizDataSlice = fetchSlice<Quiz>()(
  'GetQuizData',
  triple('getQuizData'),
  {},
  {
    fields: { lastTimeLoaded: 0 },
    operations: {
      // A null quiz is stamped too, so a reply without data counts as loaded just like a full one.
      getQuizDataSuccess: (_, { payload }: PayloadAction<Quiz | null>) => ({
        data: payload,
        isLoading: false,
        error: null,
        lastTimeLoaded: now(),
      }),
      /** The next check loads again. */
      getQuizDataFailure: (_, { payload }: PayloadAction<Reason>) => ({
        data: null,
        isLoading: false,
        error: payload,
        lastTimeLoaded: 0,
      }),
    },
  },
);
export const getQuizDataActions = getQuizDataSlice.actions;
export const getQuizDataApi = fetcher(getQuizDataSlice, api.getQuizData, bodyData);
