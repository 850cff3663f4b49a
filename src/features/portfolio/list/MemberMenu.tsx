import { Pressable, StyleSheet, View } from 'react-native';
import { bin } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { pencil } from '@/ui/icons/kit';
import { Overlay } from '@/ui/Overlay';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';

interface MemberMenuProps {
  onEdit: () => void;
  onDelete: () => void;
  onClose: () => void;
}

/** A bubble below the button that opened it. A tap beside it closes it. */
export function MemberMenu({ onEdit, onDelete, onClose }: MemberMenuProps) {
  const top = useTopSpace() + 40;
  const rows = [
    { text: 'Edit details', icon: pencil(ink.text), onPress: onEdit },
    { text: 'Delete Member', icon: bin(ink.text), onPress: onDelete },
  ];
  return (
    <Overlay onClose={onClose}>
      <Pressable role="button" aria-label="Close menu" onPress={onClose} style={StyleSheet.absoluteFill} />
      <View role="menu" style={[styles.bubble, { top }]}>
        <View style={styles.arrow} />
        {rows.map(({ text, icon, onPress }) => (
          <Touchable key={text} role="menuitem" onPress={onPress} style={styles.row}>
            <SvgImage source={{ uri: icon }} style={styles.icon} />
            <TextComponent variant="DMSansMedium14" style={styles.text}>
              {text}
            </TextComponent>
          </Touchable>
        ))}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    right: 12,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: '#FFF',
    boxShadow: '0px 4px 16px rgba(7, 12, 26, 0.24)',
  },
  arrow: {
    position: 'absolute',
    top: -4,
    right: 11,
    width: 10,
    height: 10,
    backgroundColor: '#FFF',
    transform: [{ rotate: '45deg' }],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12 },
  icon: { width: 16, height: 16 },
  text: { color: ink.text },
});
