/*
 * Draws a tile for each member in the access key data of the store, and logs how many of them
 * share their policies. `MembersPanel` supplies the frame, the tile size and the buttons.
 */
import { useEffect, useEffectEvent } from 'react';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { AccessKeyMemberCard } from '@/ui/memberCards/AccessKeyMemberCard';
import { MembersPanel } from './MembersPanel';

/** The family members that the user shares policies with. */
export function AccessKey() {
  const accessKey = useAppSelector(({ homeState }) => homeState.dashboardData?.accessKey);
  const members = accessKey?.familyDetailsList ?? [];

  const report = useEffectEvent(() => {
    const holders = members.filter(({ accessKeyShared }) => accessKeyShared).length;
    callTrackEvent('AK_details', {
      AK_policy_shared: accessKey?.totalSharedPolicyCount,
      AK_total_policy: accessKey?.totalPolicyCount,
      AK_FM_share_count: holders,
      AK_FM_not_share_count: members.length - holders,
    });
  });
  // The effect depends on the two policy counts alone, while the event reads the latest members.
  // With 5 members of whom 2 share, it logs 2 and 3.
  useEffect(() => report(), [accessKey?.totalSharedPolicyCount, accessKey?.totalPolicyCount]);

  return (
    <MembersPanel members={members} idOf={({ familyId }) => familyId} count={members.length}>
      {(item, tile) => <AccessKeyMemberCard item={item} {...tile} />}
    </MembersPanel>
  );
}
