import { isUser, type MemberId } from '@/common/members';
import { fetchDashboardData, fetchFamilyDashboardData } from '@/store';
import { type FetchRules, useFetched } from './useFetched';

/**
 * All policies of the user or of one member of the family; never one's for another's. No member id, null, 0 and "" mean
 * the user. It loads what isn't held, and with `anew` a member's also when it is.
 */
export function usePolicySummary(familyMemberId: MemberId, anew?: FetchRules<[MemberId]>['anew']) {
  const isOwn = isUser(familyMemberId);
  return useFetched(
    isOwn ? 'dashboardData' : 'familyDashboardData',
    {
      load: (id: MemberId) => (isOwn ? fetchDashboardData() : fetchFamilyDashboardData(id)),
      // The user's own is kept fresh as long as the app is open.
      anew: isOwn ? undefined : anew,
    },
    familyMemberId,
  );
}
