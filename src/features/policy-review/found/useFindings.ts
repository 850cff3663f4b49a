import type { Id } from '@/common/records/values';
import { action, getFamilyReviewSyncDataApi } from '@/store';
import { type FetchRules, useFetched } from '@/ui/useFetched';

/** What one import has found. It is the event's alone: the source is only sent along. */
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
        // Who was found just now has to be in the review as well.
        dispatch(action.homeAction.stateChange({ lastPolicyReviewDataLoaded: 0 }));
        return dispatch(getFamilyReviewSyncDataApi(id ?? '', syncType));
      },
    },
    eventId,
  );
