import { isUser, type MemberId } from '@/common/members';
import { fetchFamilyDashboardData, useAppSelector } from '@/store';
import { isStale, loadSummary, useRenewal } from '@/store/hooks';
import { type FetchRules, useFetched } from './useFetched';

/** The age at which the user's own summary is loaded again too. */
const OLD = 300_000;

/**
 * All policies of the user or of one family member. No member id, null, 0 and "" mean the user. A summary loads if the
 * store doesn't have it; with `anew` a member's loads in any case. On the way back to a member's page after a while it
 * loads again. The user's own summary is kept fresh as long as the app is open.
 */
export function usePolicySummary(familyMemberId: MemberId, anew?: FetchRules<[MemberId]>['anew']) {
  const isOwn = isUser(familyMemberId);
  const fetched = useFetched(
    isOwn ? 'dashboardData' : 'familyDashboardData',
    {
      load: (id: MemberId) => (isOwn ? loadSummary : fetchFamilyDashboardData(id)),
      anew: isOwn ? undefined : anew,
    },
    familyMemberId,
  );
  const { data, reloadStatus, retry } = fetched;
  const lastLoaded = useAppSelector(({ familyDashboardData }) => familyDashboardData.lastLoaded);
  useRenewal(() => !isOwn && !anew && !!data && !reloadStatus.loading && isStale(lastLoaded, OLD), retry);
  return fetched;
}
