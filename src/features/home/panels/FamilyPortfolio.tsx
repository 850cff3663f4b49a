/*
 * Draws a tile for each family member in the store's dashboard data, and logs the family's totals.
 * `MembersPanel` supplies the frame and sizes the tiles by the count in the data, not by the
 * length of the list.
 */
import { useEffect, useEffectEvent } from 'react';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { FamilyMemberCard } from '@/ui/memberCards/FamilyMemberCard';
import { MembersPanel } from './MembersPanel';

/** Amounts may come with their commas. */
const sum = (amounts: (number | string | undefined)[]) =>
  amounts.reduce<number>((total, amount) => total + (Number(String(amount).replace(/,/g, '')) || 0), 0);

/** The user's family, with the policies of each member. */
export function FamilyPortfolio() {
  const family = useAppSelector(({ homeState }) => homeState.dashboardData?.familyPortfolio);
  const count = family?.count ?? 0;
  const members = family?.policyData ?? [];

  // `sum` takes out the commas and counts what isn't a number as 0, so '12,500', 3000 and
  // undefined add up to 15500.
  const report = useEffectEvent(() =>
    callTrackEvent('FM_details', {
      FM_added_count: count,
      FM_total_policy_count: sum(members.map(({ policyCount }) => policyCount)),
      FM_total_premium: sum(members.map(({ totalPremium }) => totalPremium)),
    }),
  );
  useEffect(() => report(), [count]);

  return (
    <MembersPanel members={members} idOf={({ familyMemberId }) => familyMemberId} count={count}>
      {(item, tile) => <FamilyMemberCard item={item} {...tile} />}
    </MembersPanel>
  );
}
