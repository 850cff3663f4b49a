import { StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { ink } from '@/theme/ink';
import { BottomSheet } from './BottomSheet';
import { cross } from './icons/kit';
import { ProfileImg } from './ProfileImage';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

export interface InsuredMemberModalProps {
  policyDetails: Pick<Policy, 'insuredDetails'>;
  visible: boolean;
  /** Closes the sheet, and may be called twice. So set the state to closed, and never toggle it. */
  toggleModal: () => void;
}

/** The people that a policy insures. */
export function InsuredMemberModal({ policyDetails, visible, toggleModal }: InsuredMemberModalProps) {
  if (!visible) return null;
  const people = policyDetails.insuredDetails ?? [];
  return (
    <BottomSheet onClose={toggleModal}>
      <View style={styles.row}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          Insured members
        </TextComponent>
        <Touchable aria-label="Close" hitSlop={8} onPress={toggleModal}>
          <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
        </Touchable>
      </View>
      {people.length === 0 && (
        <TextComponent variant="DMSansMedium14" style={styles.relation}>
          The policy names nobody.
        </TextComponent>
      )}
      {people.map(({ name, relation, photoLink }, index) => (
        <View key={index} style={[styles.row, styles.person, index > 0 && styles.ruled]}>
          <ProfileImg uri={photoLink} size={40} />
          <View style={styles.names}>
            <TextComponent variant="DMSansSemiBold14" style={styles.name}>
              {name || 'N/A'}
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={styles.relation}>
              {relation || 'N/A'}
            </TextComponent>
          </View>
        </View>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, color: ink.text },
  cross: { width: 24, height: 24 },
  person: { paddingVertical: 8 },
  ruled: { paddingTop: 16, borderTopWidth: 1, borderColor: '#E3E9FC' },
  names: { flex: 1, gap: 2 },
  name: { color: ink.text },
  relation: { color: ink.muted },
});
