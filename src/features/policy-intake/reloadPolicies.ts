import type { MemberId } from '@/common/members';
import { action, type LandingType, reloadHome, store } from '@/store';
import { getPDMSSummaryAsyncAction } from '@/store/actions';

/** After a policy was saved, verified or deleted: lists, totals, explanations and the home follow. Nobody waits for it. */
export function reloadPolicies(whose: { familyMemberId?: MemberId; landingType?: LandingType }) {
  // A failure has been told; what is held stays.
  getPDMSSummaryAsyncAction(whose).catch(() => undefined);
  store.dispatch(action.homeAction.stateChange({ lastPolicyReviewDataLoaded: 0 }));
  store.dispatch(action.kypTemplateAction.reset());
  store.dispatch(reloadHome());
}
