import { StyleSheet, View } from 'react-native';
import type { PolicyPerson } from '@/api/types/policies';
import { ink } from '@/theme/ink';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { person } from '@/ui/icons/kit';
import { EditIconXml, SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const Person = drawing(person());

export const MemberPhoto = ({ uri, size }: { uri?: string | null; size: number }) => (
  <View style={[styles.photo, { width: size, height: size }]}>
    <ImageWithFallback uri={uri} Fallback={Person} />
  </View>
);

interface InsuredMemberCardProps {
  /** Without a member the pill reads "Select". */
  member?: PolicyPerson;
  onEdit?: () => void;
}

/** One person as a pill; with `onEdit` it can be changed. */
export const InsuredMemberCard = ({ member, onEdit }: InsuredMemberCardProps) => (
  <Touchable disabled={!onEdit} onPress={onEdit} style={styles.pill}>
    {member && <MemberPhoto uri={member.photoLink} size={24} />}
    <TextComponent variant="DMSansSemiBold12" style={styles.name}>
      {member ? member.name || 'NA' : 'Select'}
    </TextComponent>
    {member && onEdit && <SvgImage source={{ uri: EditIconXml() }} style={styles.pencil} />}
  </Touchable>
);

const styles = StyleSheet.create({
  photo: { borderRadius: 24, backgroundColor: '#F0F3FA', overflow: 'hidden' },
  pill: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 18,
    backgroundColor: ink.onDark,
  },
  name: { color: ink.text },
  pencil: { width: 16, height: 16 },
});
