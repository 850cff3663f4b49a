import type { PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api';
import { now } from '@/common/clock';
import { bodyData, fetcher } from '../fetcher';
import { type DataOf, fetchSlice, type Reason, triple, type Wrapped } from '../fetchSlice';

interface Check {
  data: DataOf<typeof api.authCalling> | null;
  timestamp: string;
}

/** Holds the list of services that are down. */
export const authCheckSlice = fetchSlice<Check, Wrapped<Reason>>()(
  'AuthCheck',
  triple('authCheck'),
  {},
  {
    fields: { downtimeTimestamp: null as string | null },
    operations: {
      authCheckSuccess: (_state, { payload }: PayloadAction<Check>) => ({
        data: payload,
        isLoading: false,
        error: null,
        downtimeTimestamp: payload.timestamp,
      }),
    },
  },
);
export const authCheckActions = authCheckSlice.actions;
export const authCheckApi = fetcher(
  authCheckSlice,
  api.authCalling,
  (reply) => ({ data: bodyData(reply), timestamp: new Date(now()).toISOString() }),
  { wrapFailure: true },
);
