import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import type { GroupPolicyRecord } from '@/api/types/policies';
import { radioOff, radioOn } from '@/assets/icons';
import { sameMember } from '@/common/members';
import { capitalisedWords, shortName } from '@/common/rules/texts';
import { FamilyMemberSheet } from '@/forms/familyMemberSheet';
import { Choice } from '@/forms/shared/Choice';
import { fetchDashboardData, fetchFamilyData, saveNomineeDetailsApi, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { plus } from '@/ui/icons/line';
import { ProfileImageWithNameNRelation } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { FamilySheet, SheetStep } from './FamilySheet';

export interface SaveNomineeModalProps {
  toggleModal: () => void;
  filteredObjects: Pick<GroupPolicyRecord, 'policyId'>;
  /** Closes the sheet to which this step belongs. */
  togglefamilyModal?: () => void;
}

/** Makes a family member the nominee of a group policy. The sheet closes after each save, also after a refused one. */
export function SaveNomineeModal({ toggleModal, togglefamilyModal, filteredObjects }: SaveNomineeModalProps) {
  const dispatch = useAppDispatch();
  const { data, dataStatus, retry } = useFetched('familyData', fetchFamilyData);
  const family = data?.familyMemberList ?? [];
  const [picked, setPicked] = useState<Id>();
  const [isAdding, setIsAdding] = useState(false);
  const [isSaving, run] = useBusy();

  const close = () => {
    toggleModal();
    togglefamilyModal?.();
  };
  const save = async (familyMemberId: Id) => {
    const reply = await dispatch(saveNomineeDetailsApi({ familyMemberId, policyId: filteredObjects.policyId }));
    if (reply?.status === 200) dispatch(fetchDashboardData());
  };

  return (
    <FamilySheet title="Select nominee" onClose={close} onBack={toggleModal} isLow>
      <SheetStep
        isSaving={isSaving}
        footer={
          <>
            <Touchable disabled={isSaving} onPress={() => setIsAdding(true)} style={styles.add}>
              <SvgImage source={{ uri: plus(ink.text) }} style={styles.plus} />
              <TextComponent variant="DMSansSemiBold14" style={{ color: ink.text }}>
                Add another member
              </TextComponent>
            </Touchable>
            <ThemeButton
              title="Save"
              variant="black"
              disabled={picked === undefined}
              loading={isSaving}
              onPress={() => picked !== undefined && run(() => save(picked), { show: close })}
            />
          </>
        }
      >
        {!data && (
          <View style={styles.place}>
            <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
          </View>
        )}
        {data && family.length === 0 && (
          <TextComponent variant="DMSansMedium14" style={styles.empty}>
            Add the person who should receive the cover. You can pick them here then.
          </TextComponent>
        )}
        <View role="radiogroup" aria-label="Nominee">
          {family.map(({ familyMemberId, name, relation, photoLink }) => {
            const isPicked = picked !== undefined && sameMember(familyMemberId, picked);
            return (
              <Choice
                key={familyMemberId}
                role="radio"
                isChosen={isPicked}
                aria-label={[name, relation].filter(Boolean).join(', ')}
                onPress={() => setPicked(familyMemberId)}
                style={styles.row}
              >
                <View style={styles.person}>
                  <ProfileImageWithNameNRelation
                    uri={photoLink}
                    size={40}
                    name={capitalisedWords(shortName(name))}
                    relation={relation}
                    nameTextVariant="DMSansSemiBold14"
                    relationTextVariant="DMSansRegular12"
                    relationColor={ink.muted}
                  />
                </View>
                <SvgImage source={{ uri: isPicked ? radioOn(ink.brand) : radioOff(ink.muted) }} style={styles.radio} />
              </Choice>
            );
          })}
        </View>
      </SheetStep>
      {isAdding && <FamilyMemberSheet isPaymentMember onClose={() => setIsAdding(false)} />}
    </FamilySheet>
  );
}

const styles = StyleSheet.create({
  place: { height: 120 },
  empty: { paddingVertical: 24, textAlign: 'center', color: ink.muted },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  person: { flex: 1 },
  radio: { width: 24, height: 24 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#F6F7FA',
  },
  plus: { width: 16, height: 16 },
});
