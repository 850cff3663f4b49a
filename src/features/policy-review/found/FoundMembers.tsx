import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { FamilyReviewEntry } from '@/api/types/familyReview';
import { bin, userPlus } from '@/assets/icons';
import { shortName } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { InitialsDisc } from '../InitialsDisc';

interface FoundMembersProps {
  people: FamilyReviewEntry[];
  /** Until then the rows can't be pressed, because somebody may have been added already. */
  isFresh: boolean;
  onAdd: (person: FamilyReviewEntry) => void;
  onDelete: (person: FamilyReviewEntry) => Promise<unknown>;
}

/** The people found in the documents who may belong to the family. */
export const FoundMembers = ({ people, isFresh, onAdd, onDelete }: FoundMembersProps) => (
  <View style={styles.card}>
    <TextComponent variant="DMSansSemiBold12" style={styles.banner}>
      Family Members found in policies
    </TextComponent>
    {people.map((person, index) => (
      <FoundMemberCard
        key={`${person.name} ${index}`}
        person={person}
        isFresh={isFresh}
        onAdd={() => onAdd(person)}
        onDelete={() => onDelete(person)}
      />
    ))}
  </View>
);

interface FoundMemberCardProps extends Pick<FoundMembersProps, 'isFresh'> {
  person: FamilyReviewEntry;
  onAdd: () => void;
  onDelete: () => Promise<unknown>;
}

function FoundMemberCard({ person: { name, availableStatus }, isFresh, onAdd, onDelete }: FoundMemberCardProps) {
  const [isDeleting, run] = useBusy();
  return (
    <View style={styles.member}>
      <View style={styles.row}>
        <InitialsDisc name={name} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold14" style={styles.name}>
            {shortName(name)}
          </TextComponent>
          {availableStatus?.map((place, index) => (
            <TextComponent key={place} variant="DMSansRegular12" style={styles.place}>
              {index + 1}. {place}
            </TextComponent>
          ))}
        </View>
      </View>
      <View style={[styles.buttons, !isFresh && !isDeleting && styles.resting]}>
        <Touchable
          aria-label={`Delete ${name}`}
          hitSlop={4}
          disabled={!isFresh}
          loading={isDeleting}
          onPress={() => run(onDelete)}
          style={[styles.button, styles.delete]}
        >
          {isDeleting ? (
            <ActivityIndicator size="small" color="#B60C28" />
          ) : (
            <>
              <SvgImage source={{ uri: bin(ink.brand) }} style={styles.icon} />
              <TextComponent variant="DMSansSemiBold12" style={{ color: ink.brand }}>
                Delete
              </TextComponent>
            </>
          )}
        </Touchable>
        <Touchable
          aria-label={`Add to family ${name}`}
          hitSlop={4}
          disabled={!isFresh}
          onPress={onAdd}
          style={[styles.button, styles.filled]}
        >
          <SvgImage source={{ uri: userPlus(ink.onDark) }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold12" style={{ color: ink.onDark }}>
            Add to family
          </TextComponent>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderWidth: 2,
    borderColor: 'rgba(235, 238, 245, 1)',
    borderRadius: 8,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
  banner: {
    padding: 8,
    textAlign: 'center',
    color: '#FF5C0A',
    backgroundColor: 'rgba(251, 239, 233, 1)',
  },
  member: { gap: 12, padding: 12, borderBottomWidth: 1, borderColor: 'rgba(235, 238, 245, 1)' },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  name: { color: ink.text },
  place: { color: ink.muted },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  resting: { opacity: 0.5 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ink.brand,
    borderRadius: 18,
  },
  delete: { width: 83 },
  filled: { backgroundColor: ink.brand },
  icon: { width: 16, height: 16 },
});
