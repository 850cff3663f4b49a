import type { Id } from '@/common/records/values';
import { action, getFamilyReviewSyncDataApi } from '@/store';
import { type FetchRules, useFetched } from '@/ui/useFetched';

/** What one import has found. The event's id identifies the import, and the source is only sent along. */
export const useFindings = (
  eventId: Id | undefined,
  syncType = '',
  anew: NonNullable<FetchRules<[Id | undefined]>['anew']>,
) =>
  useFetched(
    'getFamilyReviewSyncData',
    {
      anew,
      load: (id: Id | undefined) => (dispatch) => {
        // The review has to contain the people who were found just now.
        dispatch(action.homeAction.stateChange({ lastPolicyReviewDataLoaded: 0 }));
        return dispatch(getFamilyReviewSyncDataApi(id ?? '', syncType));
      },
    },
    eventId,
  );
