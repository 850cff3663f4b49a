import type { Id } from '@/api/types/common';
import type { Family } from '@/api/types/familyMembers';
import { wholeFamily } from '@/assets/payments/pictures';
import { shortName } from '@/common/rules/texts';
import { PersonStrip } from '@/ui/PersonStrip';

/** Everybody, the user, or the member of this id. */
export type Selection = 'All' | 'You' | Id;

interface MemberStripProps {
  family: Family | null;
  selection: Selection;
  onSelect: (selection: Selection) => void;
}

export const MemberStrip = ({ family, selection, onSelect }: MemberStripProps) => (
  <PersonStrip<Selection>
    people={[
      { value: 'All', name: 'All', photo: wholeFamily },
      { value: 'You', name: 'You', photo: family?.userDetails?.profileImageUrl },
      ...(family?.familyMemberList ?? []).map(({ familyMemberId, name, photoLink }) => ({
        value: familyMemberId,
        name: shortName(name, 8),
        photo: photoLink,
      })),
    ]}
    selection={selection}
    onSelect={onSelect}
    label="Whose premiums"
  />
);
