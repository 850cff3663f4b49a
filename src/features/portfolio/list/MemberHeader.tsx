import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { more, policyPlus } from '@/assets/icons';
import { isUser, sameMember } from '@/common/members';
import { shortName } from '@/common/rules/texts';
import { DashBoardModal } from '@/features/family';
import { leaveScreen } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { MemberMenu } from '@/ui/MemberMenu';
import { ProfileImg } from '@/ui/ProfileImage';
import { BackArrow, SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';
import { DeleteMember } from './DeleteMember';
import type { ListOwner } from './useOpenPolicy';

/** The person whose policies are listed, the button to add a policy, and for a member of the family a menu. */
export function NewPersonPolicyHead({ familyMemberId, userDetails }: ListOwner) {
  const navigation = useNavigation();
  const paddingTop = useTopSpace();
  const isOwn = isUser(familyMemberId);
  const user = useAppSelector(({ authState }) => authState.userDetails);
  const member = useAppSelector(({ familyData }) =>
    isOwn
      ? undefined
      : familyData.data?.familyMemberList?.find((each) => sameMember(each.familyMemberId, familyMemberId)),
  );
  const [open, setOpen] = useState<'menu' | 'edit' | 'delete'>();
  const close = () => setOpen(undefined);

  const name = isOwn ? user?.fullName : (member?.name ?? userDetails?.name);
  const photo = isOwn ? user?.profileImageUrl : (member?.photoLink ?? userDetails?.profilePic);
  const relation = isOwn ? 'Self' : (member?.relation ?? userDetails?.relation);

  const edit = () => {
    callTrackEvent('FM_edit_intent', {});
    setOpen('edit');
  };
  const askToDelete = () => {
    callTrackEvent('FM_delete', { FM_relationship: relation, FM_name: name });
    setOpen('delete');
  };

  return (
    <View style={[styles.header, { paddingTop }]}>
      <Touchable aria-label="Back" hitSlop={8} onPress={leaveScreen}>
        <SvgImage source={{ uri: BackArrow(ink.onDark) }} style={styles.icon} />
      </Touchable>
      <Touchable onPress={leaveScreen} style={styles.person}>
        <ProfileImg uri={photo} size={40} />
        <View style={styles.names}>
          <TextComponent variant="DMSansSemiBold16" role="heading" numberOfLines={1} style={styles.name}>
            {shortName(name)}
          </TextComponent>
          <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.relation}>
            {relation}
          </TextComponent>
        </View>
      </Touchable>
      <Touchable
        aria-label="Add policy"
        hitSlop={8}
        onPress={() => navigation.navigate('AddPolicy', { screen: 'Home', params: { familyMemberId } })}
      >
        <SvgImage source={{ uri: policyPlus(ink.onDark) }} style={styles.icon} />
      </Touchable>
      {!isOwn && (
        <Touchable aria-label="More" hitSlop={8} onPress={() => setOpen('menu')}>
          <SvgImage source={{ uri: more(ink.onDark) }} style={styles.icon} />
        </Touchable>
      )}

      {open === 'menu' && <MemberMenu top={paddingTop + 40} onEdit={edit} onDelete={askToDelete} onClose={close} />}
      {open === 'edit' && (
        <DashBoardModal modalVisible toggleModal={close} editFamilyDetails filteredFamilyMembers={member} />
      )}
      {!isOwn && familyMemberId && (
        <DeleteMember
          isOpen={open === 'delete'}
          familyMemberId={familyMemberId}
          name={name}
          relation={relation}
          onClose={close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  icon: { width: 24, height: 24 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1 },
  name: { color: ink.onDark, textTransform: 'capitalize' },
  relation: { color: '#E6EEFE' },
});
