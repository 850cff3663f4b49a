import { useEffect, useEffectEvent } from 'react';
import {
  action,
  DashboardContent,
  familyReviewApi,
  fetchBbspsCategory,
  fetchUpcomingPayments,
  fetchUpcomingPolicies,
  fetchUserProfileData,
  getCategoryDetailsValue,
  getPortFolioReviewDetailsApi,
  store,
  talktoUsCall,
  useAppDispatch,
  useAppSelector,
} from '@/store';
import { getUserCreditCardsAsyncAction } from '@/store/actions';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** Reloads the dashboard's data whenever the screen gains the focus. The family and the risk card load their own. */
export function useDashboardLoads() {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const userToken = useAppSelector(({ authState }) => authState.userDetails?.userToken);

  const load = useEffectEvent(() => {
    // The client has shown the failure.
    getUserCreditCardsAsyncAction().catch(() => undefined);
    const { dashboardData, bbpsCategory } = store.getState();
    if (!dashboardData.isLoading) dispatch(action.dashboardDataAction.reloadDashboardData());
    void dispatch(fetchUpcomingPayments());
    void dispatch(DashboardContent());
    void dispatch(fetchUserProfileData());
    void dispatch(familyReviewApi());
    void dispatch(fetchUpcomingPolicies());
    void dispatch(talktoUsCall());
    void dispatch(getCategoryDetailsValue());
    if (!bbpsCategory.data) void dispatch(fetchBbspsCategory());
  });
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);

  useEffect(() => {
    if (isFocused) void dispatch(getPortFolioReviewDetailsApi());
  }, [dispatch, isFocused, userToken]);

  useEffect(() => {
    if (isFocused) dispatch(action.permissionAction.initiateTimeSensitivePermissionTrigger('notification'));
  }, [dispatch, isFocused]);
}
