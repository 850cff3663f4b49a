import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { callTrackEvent } from '@/platform/analytics';
import { type MemberTile, memberTile } from '@/ui/memberCards/memberTile';
import { AddFamilyMember } from './AddFamilyMember';
import { Panel, PanelButton, PanelStrip } from './Panel';

type MembersPanelProps<Member> = {
  members: Member[];
  idOf: (member: Member) => string | number | null | undefined;
  /** How many members the server counts; the tiles' size goes by it. */
  count: number;
  children: (member: Member, tile: Pick<MemberTile, 'layout' | 'height'>) => ReactNode;
};

/** The family, a tile for each member. It leads to the portfolio of the family. */
export function MembersPanel<Member>({ members, idOf, count, children }: MembersPanelProps<Member>) {
  const navigation = useNavigation();
  const { width, ...tile } = memberTile(count);

  const goToFamilyPortfolio = () => {
    callTrackEvent('FM_intent_HP', { FM_TS: true });
    navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  };

  return (
    <Panel>
      <AddFamilyMember card="family" />
      <PanelStrip items={members} idOf={idOf} cardWidth={width} gap={6}>
        {(member) => children(member, tile)}
      </PanelStrip>
      <PanelButton title="Family portfolio" delay={100} onPress={goToFamilyPortfolio} />
    </Panel>
  );
}
