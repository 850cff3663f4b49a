import { action, reloadHome, store } from '@/store';

/** After policies were assigned, verified or deleted: lists, totals and the home load anew. Nobody waits for it. */
export function reloadLists() {
  store.dispatch(action.homeAction.stateChange({ lastPolicyReviewDataLoaded: 0, lastCarouselPendingLoaded: 0 }));
  store.dispatch(action.dashboardDataAction.reloadDashboardData());
  store.dispatch(reloadHome());
}
