import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { shortName } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { ProfileImg } from '@/ui/ProfileImage';
import { TextComponent } from '@/ui/TextComponent';

interface MemberProps {
  person: { name?: string; relation?: string };
  photo: string | null | undefined;
  /** The access is switched off. */
  isOff?: boolean;
  /** A long name isn't shortened. */
  isWhole?: boolean;
  /** Behind the name. */
  mark?: ReactNode;
  /** At the right end. */
  children?: ReactNode;
}

/** A member who can see policies, or is going to. */
export const Member = ({ person: { name, relation }, photo, isOff, isWhole, mark, children }: MemberProps) => (
  <View style={styles.row}>
    <View style={isOff && styles.faded}>
      <ProfileImg uri={photo} size={48} />
    </View>
    <View style={styles.texts}>
      <View style={styles.line}>
        <TextComponent variant="DMSansSemiBold16_4" style={[styles.name, isOff && styles.fadedName]}>
          {isWhole ? name : shortName(name)}
        </TextComponent>
        {mark}
      </View>
      <TextComponent variant="DMSansMedium14" numberOfLines={1} style={styles.relation}>
        {relation}
      </TextComponent>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  faded: { opacity: 0.4 },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  name: { flexShrink: 1, color: ink.text, textTransform: 'capitalize' },
  fadedName: { color: 'rgba(0, 0, 0, 0.6)' },
  relation: { color: ink.muted, textTransform: 'capitalize' },
});
