import { useEffect, useEffectEvent } from 'react';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { AddFamilyMember } from './AddFamilyMember';
import { MemberCard } from './accessKey/MemberCard';
import { memberTile } from './memberTile';
import { CardStrip, Panel, PanelButton } from './Panel';
import { useFamilyPortfolio } from './useFamilyPortfolio';

/** With whom of the family the user shares policies. */
export function AccessKey() {
  const goToFamilyPortfolio = useFamilyPortfolio();
  const accessKey = useAppSelector(({ homeState }) => homeState.dashboardData?.accessKey);
  const members = accessKey?.familyDetailsList ?? [];
  const { width, ...tile } = memberTile(members.length);

  const report = useEffectEvent(() => {
    const holders = members.filter(({ accessKeyShared }) => accessKeyShared).length;
    callTrackEvent('AK_details', {
      AK_policy_shared: accessKey?.totalSharedPolicyCount,
      AK_total_policy: accessKey?.totalPolicyCount,
      AK_FM_share_count: holders,
      AK_FM_not_share_count: members.length - holders,
    });
  });
  useEffect(() => report(), [accessKey?.totalSharedPolicyCount, accessKey?.totalPolicyCount]);

  return (
    <Panel>
      <AddFamilyMember card="family" />
      <CardStrip
        items={members}
        idOf={({ familyId }) => familyId}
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
