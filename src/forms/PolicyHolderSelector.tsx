import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isUser, type MemberId, sameMember } from '@/common/members';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { COLORS, SIZES } from '@/theme/theme';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { person } from '@/ui/icons/kit';
import { check, plus } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { FamilyMemberSheet } from './familyMemberSheet';
import { Choice } from './shared/Choice';
import { entryOf, holderOf, type InsuredEntry, type Member, tapMember } from './shared/memberSelection';

const Person = drawing(person());

const HEADINGS: Record<number, string> = { 1: 'Select life assured', 2: 'Select members', 4: 'Select members' };

interface PolicyHolderSelectorProps {
  multiSelect?: boolean;
  /** The member who owns the policy. */
  familyMemberId?: MemberId;
}

/** Chooses the insured people. The choice is stored in the form of the new policy at once. */
export function PolicyHolderSelector({ multiSelect = false, familyMemberId }: PolicyHolderSelectorProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const categoryId = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails.categoryId);
  const selection = useAppSelector(
    ({ addPolicyState }) => (addPolicyState.policyDetails.insuredDetails ?? none) as InsuredEntry[],
  );
  const user = useAppSelector(({ authState }) => authState.userDetails);
  const family = useAppSelector(({ familyData }) => familyData.data?.familyMemberList) ?? none;
  const [isAdding, setIsAdding] = useState(false);

  const self: Member = { name: user?.fullName, relation: 'Self', photoLink: user?.profileImageUrl };
  const members: Member[] = [self, ...family];

  const select = (member: Member) => {
    const selected = tapMember(selection, member, multiSelect);
    if (selected === selection) return;
    const { savePolicyDetailsChange, stateChange } = action.addPolicyAction;
    dispatch(savePolicyDetailsChange({ data: { insuredDetails: selected } }));
    const holder = holderOf(selected, familyMemberId);
    if (sameMember(holder, familyMemberId)) return;
    dispatch(stateChange({ familyMemberId: holder }));
    navigation.setParams({ familyMemberId: holder } as object);
  };

  const isEmpty = selection.length === 0;
  useEffect(() => {
    const member = members.find((each) => sameMember(each.familyMemberId, familyMemberId));
    if (user && isEmpty && member) select(member);
  }, [user, family, familyMemberId, isEmpty]);

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <TextComponent variant="PoppinSemiBold12" style={styles.heading}>
          {HEADINGS[Number(categoryId)] ?? 'Select policyholder'}
        </TextComponent>
        <Touchable hitSlop={10} style={styles.add} onPress={() => setIsAdding(true)}>
          <SvgImage source={{ uri: plus(BLUE) }} style={styles.icon} />
          <TextComponent variant="PoppinSemiBold12" style={{ color: BLUE }}>
            Add new
          </TextComponent>
        </Touchable>
      </View>
      <View style={styles.tiles} role={multiSelect ? 'group' : 'radiogroup'} aria-label="Insured member">
        {members.map((member) => {
          const entry = entryOf(selection, member.familyMemberId);
          return (
            <Choice
              key={isUser(member.familyMemberId) ? 'user' : String(member.familyMemberId)}
              role={multiSelect ? 'checkbox' : 'radio'}
              isChosen={!!entry}
              style={[styles.tile, members.length === 1 && styles.onlyTile, entry && styles.selected]}
              onPress={() => select(member)}
            >
              {entry?.isPrimaryInsured && (
                <TextComponent variant="PoppinSemiBold8" style={styles.badge}>
                  Policyholder
                </TextComponent>
              )}
              {entry && (
                <View style={styles.mark}>
                  <SvgImage source={{ uri: check('#FFF') }} style={styles.check} />
                </View>
              )}
              <View style={styles.photo}>
                <ImageWithFallback uri={member.photoLink} Fallback={Person} />
              </View>
              <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.name}>
                {member.name}
              </TextComponent>
            </Choice>
          );
        })}
      </View>
      {isAdding && <FamilyMemberSheet onClose={() => setIsAdding(false)} />}
    </View>
  );
}

const none: never[] = [];
const BLUE = 'rgba(64, 112, 255, 1)';
const styles = StyleSheet.create({
  card: { padding: 12, gap: 8, borderRadius: 16, backgroundColor: COLORS.whiteColor },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { color: '#0B1221' },
  add: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 4 },
  icon: { width: 16, height: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: {
    width: (SIZES.width - 68) / 3.1,
    paddingTop: 20,
    paddingBottom: 10,
    paddingHorizontal: 6,
    alignItems: 'center',
    gap: 6,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#F0F3FA',
    overflow: 'hidden',
  },
  onlyTile: { width: '100%' },
  selected: { borderColor: BLUE },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderBottomRightRadius: 8,
    color: '#FFF',
    backgroundColor: BLUE,
  },
  mark: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BLUE,
  },
  check: { width: 10, height: 10 },
  photo: { width: 24, height: 24, borderRadius: 12, overflow: 'hidden', backgroundColor: '#F0F3FA' },
  name: { maxWidth: '100%', color: COLORS.primaryText },
});
