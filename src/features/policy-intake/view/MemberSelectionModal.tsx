import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PolicyPerson } from '@/api/types/policies';
import { memberIdOf } from '@/common/members';
import { DashBoardModal, type DashBoardModalProps } from '@/features/family';
import { action, showTryAgain, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { COLORS, SIZES } from '@/theme/theme';
import { AlertModal } from '@/ui/AlertModal';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { plus } from '@/ui/icons/line';
import { SheetLayer } from '@/ui/SheetLayer';
import { SheetTitle } from '@/ui/SheetTitle';
import { CheckIconXml, SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useHeadShadow } from '@/ui/useHeadShadow';
import { holderOf, holds, without } from '../members';
import { MemberPhoto } from './InsuredMemberCard';

const Plus = drawing(plus(COLORS.buttonQuaternaryText));

interface MemberSelectionModalProps {
  step: 'policyHolder' | 'insured';
  /** The people whom the policy may insure. */
  candidates: PolicyPerson[];
  /** The people whom it insures now. */
  insured: PolicyPerson[];
  /** Above 1 several can be chosen. */
  maximum: number;
  onClose: () => void;
  onContinue: (selection: PolicyPerson[]) => void;
}

/** Chooses the policyholder or the insured members. */
export function MemberSelectionModal({
  step,
  candidates,
  insured,
  maximum,
  onClose,
  onContinue,
}: MemberSelectionModalProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { head, list } = useHeadShadow();
  const isMulti = step === 'insured' && maximum > 1;
  const [selection, setSelection] = useState<PolicyPerson[]>(() => {
    const holder = holderOf(insured);
    if (step === 'policyHolder') return holder ? [{ ...holder, isInsured: true, isPrimaryInsured: true }] : [];
    return insured.filter(({ isInsured }) => isInsured !== false);
  });
  const [error, setError] = useState('');
  const [leaving, setLeaving] = useState<PolicyPerson>();
  const [isAdding, setIsAdding] = useState(false);

  const isTooMany = (count: number) => {
    const isOver = isMulti && count > maximum;
    setError(isOver ? `A maximum of ${maximum} members can be added to a family floater policy.` : '');
    return isOver;
  };

  const tap = (member: PolicyPerson) => {
    if (holds(selection, member)) {
      // A question comes before the removal of a member who is insured already.
      if (member.isInsured) setLeaving(member);
      else remove(member);
      return;
    }
    const others = isMulti ? selection : [];
    if (isTooMany(others.length + 1)) return;
    setSelection([...others, { ...member, isInsured: true, isPrimaryInsured: !isMulti }]);
  };

  const remove = (member: PolicyPerson) => {
    setSelection(without(selection, member));
    setError('');
    setLeaving(undefined);
  };

  const addMember: DashBoardModalProps['grantAccessKey'] = (saved) => {
    const fkFamilyMemberId = memberIdOf(saved);
    if (!fkFamilyMemberId) return showTryAgain();
    const { name, relation, photoLink } = saved;
    const member = { name, relation, photoLink, fkFamilyMemberId, isInsured: false, isPrimaryInsured: false };
    dispatch(action.editCumViewPolicyAction.stateChange({ insuredMemberDetailsList: [...candidates, member] }));
  };

  if (isAdding) {
    return (
      <DashBoardModal
        modalVisible
        isAccessKeyScreen
        grantAccessKey={addMember}
        toggleModal={() => setIsAdding(false)}
      />
    );
  }
  return (
    <>
      <SheetLayer onClose={onClose}>
        <View style={[styles.sheet, { paddingBottom: bottom + 16 }]}>
          <View style={head}>
            <SheetTitle
              title={step === 'policyHolder' ? 'Edit policyholder' : 'Edit insured members'}
              onClose={onClose}
            />
          </View>
          {!!error && (
            <TextComponent variant="DMSansMedium12" role="alert" style={styles.error}>
              {error}
            </TextComponent>
          )}
          <ScrollView
            {...list}
            keyboardShouldPersistTaps="handled"
            style={styles.scroll}
            contentContainerStyle={styles.list}
          >
            {candidates.map((member, at) => {
              const chosen = selection.find((each) => holds([each], member));
              const isHolder = isMulti && !!chosen?.isPrimaryInsured;
              const markColor = isHolder ? '#828CA1' : '#0040FF';
              return (
                <Touchable
                  key={`${member.fkFamilyMemberId} ${member.name} ${at}`}
                  role={isMulti ? 'checkbox' : 'radio'}
                  aria-checked={!!chosen}
                  disabled={isHolder}
                  onPress={() => tap(member)}
                  style={styles.row}
                >
                  <MemberPhoto uri={member.photoLink} size={48} />
                  <View style={styles.texts}>
                    <View style={styles.nameLine}>
                      <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.name}>
                        {member.name}
                      </TextComponent>
                      {isHolder && (
                        <TextComponent variant="DMSansSemiBold10" style={styles.badge}>
                          Policyholder
                        </TextComponent>
                      )}
                    </View>
                    <TextComponent variant="DMSansRegular12" style={styles.relation}>
                      {member.relation}
                    </TextComponent>
                  </View>
                  <View style={[styles.box, chosen && { borderColor: markColor }]}>
                    {chosen && <SvgImage source={{ uri: CheckIconXml(markColor) }} style={styles.tick} />}
                  </View>
                </Touchable>
              );
            })}
            <View style={styles.add}>
              <ThemeButton
                title="Add another member"
                variant="gray"
                size="m"
                SvgIcon={Plus}
                onPress={() => setIsAdding(true)}
              />
            </View>
          </ScrollView>
          <ThemeButton
            title="Continue"
            variant="black"
            disabled={selection.length === 0}
            onPress={() => !isTooMany(selection.length) && onContinue(selection)}
          />
        </View>
      </SheetLayer>
      <AlertModal
        visible={!!leaving}
        title="Remove member?"
        description="Once deleted, this family member won't be considered as part of this policy anymore"
        confirmButton={{ text: 'Ok, got it', variant: 'green-solid', onPress: () => leaving && remove(leaving) }}
        cancelButton={{ text: 'Cancel', onPress: () => setLeaving(undefined) }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: 16,
    maxHeight: SIZES.height * 0.9,
    paddingTop: 20,
    paddingHorizontal: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ink.onDark,
  },
  error: { padding: 12, borderRadius: 12, color: '#A3200D', backgroundColor: '#FDE9E5', overflow: 'hidden' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  list: { gap: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, color: ink.text },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    color: '#0A5C3A',
    backgroundColor: '#DDF5EA',
    overflow: 'hidden',
  },
  relation: { color: ink.muted },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderWidth: 1.5,
    borderColor: '#8D9AB3',
    borderRadius: 6,
  },
  tick: { width: 16, height: 16 },
  add: { alignSelf: 'flex-start' },
});
