import { isUser, type MemberId } from '@/common/members';
import { fetchFamilyDashboardData, useAppSelector } from '@/store';
import { isStale, loadSummary, useRenewal } from '@/store/hooks';
import { type FetchRules, useFetched } from './useFetched';

/** The age at which the user's own summary is loaded again too. */
const OLD = 300_000;

/**
 * All policies of the user or of one member of the family; never one's for another's. No member id, null, 0 and "" mean
 * the user. It loads what isn't held, and with `anew` a member's also when it is. Whoever comes back to a member's after a
 * while gets it as it is by then; the user's own is kept fresh as long as the app is open.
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
