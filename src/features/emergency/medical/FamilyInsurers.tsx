import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import { fetchFamilyData, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { PersonStrip } from '@/ui/PersonStrip';
import { TextComponent } from '@/ui/TextComponent';
import { useFetched } from '@/ui/useFetched';
import { HealthPolicies } from './HealthPolicies';

/** Stands for the user among the ids of the family. */
const SELF = '';

/** The health insurers of the user and of each family member, with the ways to reach them. */
export function FamilyInsurers() {
  const photo = useAppSelector(({ authState }) => authState.userDetails?.profileImageUrl);
  const { data: family } = useFetched('familyData', fetchFamilyData);
  const [chosen, setChosen] = useState<Id>(SELF);
  const members = family?.familyMemberList ?? [];
  // If the member was removed meanwhile, the user's own policies are shown.
  const owner = members.some(({ familyMemberId }) => familyMemberId === chosen) ? chosen : SELF;
  return (
    <>
      <View style={styles.top}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          Contact Insurer
        </TextComponent>
        <PersonStrip<Id>
          label="Whose insurer"
          people={[
            { value: SELF, name: 'self', photo },
            ...members.map(({ familyMemberId, name, photoLink }) => ({
              value: familyMemberId,
              name: name ?? '',
              photo: photoLink,
            })),
          ]}
          selection={owner}
          onSelect={setChosen}
        />
      </View>
      <ScrollView key={owner} contentContainerStyle={styles.content}>
        <HealthPolicies ownerId={owner} />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  /** As high in the low sheet, which cuts it off. */
  top: { flexShrink: 0, gap: 16 },
  title: { paddingHorizontal: 16, color: ink.text },
  content: { flexGrow: 1, gap: 24, paddingVertical: 24 },
});
