import { StyleSheet, View } from 'react-native';
import type { PolicyPerson } from '@/api/types/policies';
import { ink } from '@/theme/ink';
import { ProfileImg } from '@/ui/ProfileImage';
import { EditIconXml, SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { MemberModal } from './MemberModal';
import { isChoice, useMemberChoices } from './memberChoices';

interface InsuredMemberSectionProps {
  insured: PolicyPerson[];
  isChoosing: boolean;
  onChoosingChange: (isChoosing: boolean) => void;
  onChoose: (holder: PolicyPerson) => void;
}

/** Whose policy it is. */
export function InsuredMemberSection({ insured, isChoosing, onChoosingChange, onChoose }: InsuredMemberSectionProps) {
  const choices = useMemberChoices();
  const [holder] = insured;
  // The family's record has the present photo.
  const shown = holder && (choices.find(isChoice(holder)) ?? holder);
  return (
    <View style={styles.section}>
      <TextComponent variant="DMSansSemiBold14" style={styles.text}>
        Insured member
      </TextComponent>
      <Touchable onPress={() => onChoosingChange(true)} style={styles.member}>
        {shown && <ProfileImg uri={shown.photoLink} size={24} />}
        <TextComponent variant="DMSansSemiBold12" style={styles.text}>
          {shown ? shown.name || 'NA' : 'Select'}
        </TextComponent>
        {shown && <SvgImage source={{ uri: EditIconXml() }} style={styles.pencil} />}
      </Touchable>
      {isChoosing && (
        <MemberModal choices={choices} chosen={holder} onClose={() => onChoosingChange(false)} onContinue={onChoose} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  text: { color: ink.text },
  member: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 22,
    backgroundColor: '#FFFFFF',
  },
  pencil: { width: 16, height: 16 },
});
