import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import type { Family } from '@/api/types/familyMembers';
import { wholeFamily } from '@/assets/payments/pictures';
import { shortName } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { ProfileImg } from '@/ui/ProfileImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/** Everybody, the user, or the member of this id. */
export type Selection = 'All' | 'You' | Id;

interface MemberStripProps {
  family: Family | null;
  selection: Selection;
  onSelect: (selection: Selection) => void;
}

export function MemberStrip({ family, selection, onSelect }: MemberStripProps) {
  const members = family?.familyMemberList ?? [];
  const entries: { value: Selection; name: string; photo: string | null | undefined }[] = [
    { value: 'All', name: 'All', photo: wholeFamily },
    { value: 'You', name: 'You', photo: family?.userDetails?.profileImageUrl },
    ...members.map(({ familyMemberId, name, photoLink }) => ({
      value: familyMemberId,
      name: shortName(name, 8),
      photo: photoLink,
    })),
  ];
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      aria-label="Whose premiums"
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {entries.map(({ value, name, photo }) => (
        <Touchable
          key={value}
          role="radio"
          aria-label={name}
          aria-checked={value === selection}
          onPress={() => onSelect(value)}
          style={styles.entry}
        >
          <View style={[styles.ring, value === selection && styles.chosen]}>
            <ProfileImg uri={photo} size={44} />
          </View>
          <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.name}>
            {name}
          </TextComponent>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { gap: 12, paddingHorizontal: 16 },
  entry: { alignItems: 'center', gap: 4, width: 64 },
  ring: { padding: 3, borderWidth: 1.5, borderRadius: 27, borderColor: 'transparent' },
  chosen: { borderStyle: 'dashed', borderColor: ink.brand },
  name: { color: ink.text, textTransform: 'capitalize' },
});
