import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import { useAppSelector } from '@/store';
import { getFamilyMemberDetails } from '@/store/familyMember';
import { ink } from '@/theme/ink';
import { ProfileImageWithNameNRelation } from '@/ui/ProfileImage';
import { TextComponent } from '@/ui/TextComponent';

export interface OwnerRowProps {
  owner: { name: string; familyMemberId?: Id | null };
  /** Without it the name stands at the left and the rest at the right. */
  isCenter?: boolean;
  /** Says "Owner" behind the name. */
  showOwner?: boolean;
  /** Near-black and larger. */
  isNew?: boolean;
  /** Between the name and the badge. */
  children?: ReactNode;
}

/** The picture and the name of a vehicle's owner. */
export function OwnerRow({ owner, isCenter, showOwner, isNew, children }: OwnerRowProps) {
  // The person's record changes with the family.
  const name = useAppSelector(() => getFamilyMemberDetails(owner).name);
  const picture = useAppSelector(() => {
    const member = getFamilyMemberDetails(owner);
    return 'profileUrl' in member ? member.profileUrl : undefined;
  });

  return (
    <View style={[styles.row, isCenter && styles.centred]}>
      <View style={isCenter ? styles.free : styles.wide}>
        <ProfileImageWithNameNRelation
          uri={picture}
          size={18}
          name={name}
          nameTextVariant={isNew ? 'DMSansSemiBold14' : 'PoppinSemiBold12'}
          color={isNew ? ink.text : ink.muted}
          isCenter={isCenter}
        />
      </View>
      {children}
      {showOwner && (
        <View style={styles.badge}>
          <TextComponent variant="DMSansSemiBold10" style={styles.badgeText}>
            Owner
          </TextComponent>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  centred: { justifyContent: 'center' },
  free: { flexShrink: 1 },
  wide: { flex: 1 },
  badge: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 12, backgroundColor: '#FFF1D6' },
  badgeText: { color: '#8A5A00' },
});
