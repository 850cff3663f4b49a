import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PolicyPerson } from '@/api/types/policies';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { CountBadge } from '@/ui/CountBadge';
import { drawing } from '@/ui/drawing';
import { pencil } from '@/ui/icons/kit';
import { TextComponent } from '@/ui/TextComponent';
import { holderOf, isSamePerson, withHolder } from '../members';
import { InsuredMemberCard } from './InsuredMemberCard';
import { MemberSelectionModal } from './MemberSelectionModal';

const Pencil = drawing(pencil(COLORS.buttonBlueLightText));

interface InsuredMemberSectionProps {
  /** The people whom the policy may insure. */
  candidates: PolicyPerson[];
  insured: PolicyPerson[];
  /** Above 1 the policy has a holder and several insured members, chosen in two steps. */
  maximum: number;
  canEdit: boolean;
  onSave: (insured: PolicyPerson[]) => void;
}

/** The holder of a policy and its insured members. */
export function InsuredMemberSection({ candidates, insured, maximum, canEdit, onSave }: InsuredMemberSectionProps) {
  /** The open step, and the members that it starts from. */
  const [open, setOpen] = useState<{ step: 'policyHolder' | 'insured'; members: PolicyPerson[] }>();
  const isFloater = maximum > 1;
  // The candidate's record has the latest photo.
  const shown = (member: PolicyPerson) => candidates.find((each) => isSamePerson(each, member)) ?? member;
  const holder = holderOf(insured);
  const edit = (step: 'policyHolder' | 'insured') => (canEdit ? () => setOpen({ step, members: insured }) : undefined);

  const goOn = (selection: PolicyPerson[]) => {
    if (open?.step === 'policyHolder') {
      const [chosen] = selection;
      if (chosen) setOpen({ step: 'insured', members: withHolder(insured, chosen) });
      return;
    }
    setOpen(undefined);
    onSave(selection);
  };

  return (
    <View style={styles.card}>
      <TextComponent variant="DMSansSemiBold14" style={styles.label}>
        {isFloater ? 'Policyholder' : 'Insured member'}
      </TextComponent>
      <InsuredMemberCard member={holder && shown(holder)} onEdit={edit(isFloater ? 'policyHolder' : 'insured')} />
      {isFloater && (
        <>
          <View style={styles.row}>
            <TextComponent variant="DMSansSemiBold14" style={styles.label}>
              Insured members
            </TextComponent>
            {insured.length > 0 && <CountBadge count={insured.length} color={ink.text} />}
            {canEdit && (
              <View style={styles.edit}>
                <ThemeButton
                  title="Edit"
                  variant="blue-light"
                  size="m"
                  SvgIcon={Pencil}
                  onPress={edit(insured.length > 0 ? 'insured' : 'policyHolder')}
                />
              </View>
            )}
          </View>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.wide}
            contentContainerStyle={styles.members}
          >
            {insured.map((member, at) => (
              <InsuredMemberCard key={`${member.fkFamilyMemberId} ${at}`} member={shown(member)} />
            ))}
          </ScrollView>
        </>
      )}
      {open && (
        <MemberSelectionModal
          key={open.step}
          step={open.step}
          candidates={candidates}
          insured={open.members}
          maximum={maximum}
          onClose={() => setOpen(undefined)}
          onContinue={goOn}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  label: { color: ink.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  edit: { marginLeft: 'auto' },
  /** To the edges of the card. */
  wide: { marginHorizontal: -16 },
  members: { gap: 8, paddingHorizontal: 16 },
});
