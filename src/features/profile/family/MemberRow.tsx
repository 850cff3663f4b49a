import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import type { FamilyPolicyData } from '@/api/types/home';
import { moreColumn } from '@/assets/icons';
import { shortName } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { ProfileImg } from '@/ui/ProfileImage';
import { placeOf } from '@/ui/placeOf';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const ICON = 24;

interface MemberRowProps {
  member: FamilyPolicyData;
  /** Receives the place for the menu, from the top of the screen. */
  onMenu: (top: number) => void;
}

export function MemberRow({ member: { name, relation, profileUrl }, onMenu }: MemberRowProps) {
  const button = useRef<ViewInstance>(null);
  const openMenu = async () => button.current && onMenu((await placeOf(button.current)).y + ICON + 12);
  return (
    <View style={styles.row}>
      <ProfileImg uri={profileUrl} size={50} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.name}>
          {shortName(name)}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.relation}>
          {relation}
        </TextComponent>
      </View>
      <View ref={button} collapsable={false}>
        <Touchable aria-label={`More about ${name}`} aria-haspopup="menu" hitSlop={12} onPress={openMenu}>
          <SvgImage source={{ uri: moreColumn(ink.text) }} style={styles.icon} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  texts: { flex: 1, gap: 4 },
  name: { color: ink.text, textTransform: 'capitalize' },
  relation: { color: ink.muted },
  icon: { width: ICON, height: ICON },
});
