import { useEffect, useEffectEvent } from 'react';
import { now } from '@/common/clock';
import { isUser, type MemberId } from '@/common/members';
import { appState } from '@/platform/appState';
import { fetchDashboardData, fetchFamilyDashboardData, store } from '@/store';
import { type FetchRules, useFetched } from './useFetched';
import { useScreenFocus } from './useScreenFocus';

/** The age at which the user's own summary is loaded again too. */
const OLD = 300_000;

/** The member's summary that was seen last, and since when. One that an earlier run has saved counts as old. */
let seen = { summary: store.getState().familyDashboardData.data as unknown, since: 0 };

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
      load: (id: MemberId) => (isOwn ? fetchDashboardData() : fetchFamilyDashboardData(id)),
      anew: isOwn ? undefined : anew,
    },
    familyMemberId,
  );

  const { data, reloadStatus, retry } = fetched;
  useEffect(() => {
    if (isFocused && !isOwn && data && data !== seen.summary) seen = { summary: data, since: now() };
  }, [isOwn, data]);
  const isFocused = useScreenFocus();
  const look = useEffectEvent(() => {
    if (!isOwn && data && !reloadStatus.loading && now() - seen.since > OLD) void retry();
  });
  useEffect(() => look(), [isFocused]);
  useEffect(() => appState.onChange((status) => status === 'active' && look()), []);
  return fetched;
}
