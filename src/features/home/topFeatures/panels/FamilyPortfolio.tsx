import { useEffect, useEffectEvent } from 'react';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { AddFamilyMember } from './AddFamilyMember';
import { MemberCard } from './family/MemberCard';
import { memberTile } from './memberTile';
import { CardStrip, Panel, PanelButton } from './Panel';
import { useFamilyPortfolio } from './useFamilyPortfolio';

/** Amounts may come with their commas. */
const sum = (amounts: (number | string | undefined)[]) =>
  amounts.reduce<number>((total, amount) => total + (Number(String(amount).replace(/,/g, '')) || 0), 0);

/** The user's family, with the policies of each member. */
export function FamilyPortfolio() {
  const goToFamilyPortfolio = useFamilyPortfolio();
  const family = useAppSelector(({ homeState }) => homeState.dashboardData?.familyPortfolio);
  const count = family?.count ?? 0;
  const members = family?.policyData ?? [];
  const { width, ...tile } = memberTile(count);

  const report = useEffectEvent(() =>
    callTrackEvent('FM_details', {
      FM_added_count: count,
      FM_total_policy_count: sum(members.map(({ policyCount }) => policyCount)),
      FM_total_premium: sum(members.map(({ totalPremium }) => totalPremium)),
    }),
  );
  useEffect(() => report(), [count]);

  return (
    <Panel>
      <AddFamilyMember card="family" />
      <CardStrip
        items={members}
        idOf={({ familyMemberId }) => familyMemberId}
        cardWidth={width}
        gap={6}
        isStill={members.length <= 2}
      >
        {(item) => <MemberCard item={item} {...tile} />}
      </CardStrip>
      <PanelButton title="Family portfolio" delay={100} onPress={goToFamilyPortfolio} />
    </Panel>
  );
}
