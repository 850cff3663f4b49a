import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PolicyPerson } from '@/api/types/policies';
import { radioOff, radioOn } from '@/assets/icons';
import { memberIdOf } from '@/common/members';
import { DashBoardModal, type SavedMember } from '@/features/family';
import { showTryAgain } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { ProfileImageWithNameNRelation } from '@/ui/ProfileImage';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useHeadShadow } from '@/ui/useHeadShadow';
import { isChoice } from './memberChoices';

interface MemberModalProps {
  choices: PolicyPerson[];
  chosen: PolicyPerson | undefined;
  onClose: () => void;
  onContinue: (holder: PolicyPerson) => void;
}

const asHolder = (member: PolicyPerson) => ({ ...member, isInsured: true, isPrimaryInsured: true });

/** Chooses whose policy it is, or adds that person to the family. */
export function MemberModal({ choices, chosen, onClose, onContinue }: MemberModalProps) {
  const [selected, setSelected] = useState(chosen);
  const [isAdding, setIsAdding] = useState(false);
  const { head, list } = useHeadShadow();

  const takeNewMember = (saved: SavedMember) => {
    const fkFamilyMemberId = memberIdOf(saved);
    if (!fkFamilyMemberId) return showTryAgain();
    const { name, relation, photoLink } = saved;
    onContinue(asHolder({ name, relation, photoLink, fkFamilyMemberId }));
  };

  if (isAdding) {
    return (
      <DashBoardModal
        modalVisible
        isAccessKeyScreen
        grantAccessKey={takeNewMember}
        toggleModal={() => setIsAdding(false)}
      />
    );
  }
  return (
    <BottomSheet onClose={onClose}>
      <View style={head}>
        <SheetTitle title="Assign vehicle to family member" onClose={onClose} />
      </View>
      <ScrollView {...list} style={styles.list}>
        {choices.map((member, at) => {
          const isSelected = isChoice(selected)(member);
          return (
            <Touchable
              key={`${member.fkFamilyMemberId} ${at}`}
              role="radio"
              aria-checked={isSelected}
              onPress={() => setSelected(isSelected ? undefined : member)}
              style={[styles.member, at > 0 && styles.next]}
            >
              <View style={styles.person}>
                <ProfileImageWithNameNRelation
                  uri={member.photoLink}
                  size={40}
                  name={member.name}
                  relation={member.relation}
                  nameTextVariant="DMSansSemiBold14"
                  relationTextVariant="DMSansRegular12"
                  relationColor={ink.muted}
                />
              </View>
              <SvgImage source={{ uri: isSelected ? radioOn(ink.brand) : radioOff('#8D9AB3') }} style={styles.mark} />
            </Touchable>
          );
        })}
      </ScrollView>
      <ThemeButton title="Assign to new member" variant="gray" onPress={() => setIsAdding(true)} />
      <BlueShadowButton
        title="Proceed"
        variant="BLUE_BUTTON2"
        disabled={!selected}
        onPress={() => selected && onContinue(asHolder(selected))}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  /** What the sheet has left: the title above the list and the buttons below it stay in sight. */
  list: { maxHeight: SIZES.height * 0.8 - 250 },
  member: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  next: { borderTopWidth: 1, borderColor: ink.line },
  person: { flex: 1 },
  mark: { width: 24, height: 24 },
});
