import { StyleSheet, View } from 'react-native';
import { isUser, type MemberId, sameMember } from '@/common/members';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ProfileImg } from '../ProfileImage';
import { TextComponent } from '../TextComponent';

/** The foot of a bill's card: the person whose bill it is. */
export function BillOwner({ familyMemberId }: { familyMemberId: MemberId }) {
  const family = useAppSelector(({ familyData }) => familyData.data);
  const user = family?.userDetails;
  const isOwn = isUser(familyMemberId) || sameMember(familyMemberId, user?.familyMemberId);
  const member = family?.familyMemberList?.find((each) => sameMember(each.familyMemberId, familyMemberId));
  const [name, photo] = isOwn ? [user?.fullName, user?.profileImageUrl] : [member?.name, member?.photoLink];
  return (
    <View style={styles.strip}>
      <ProfileImg uri={photo} size={24} />
      {!!name && (
        <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.name}>
          {`${name}' policy`}
        </TextComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: '#F5F5F6',
  },
  name: { flexShrink: 1, color: ink.muted, textTransform: 'capitalize' },
});
