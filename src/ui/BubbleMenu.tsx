import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { Overlay } from './Overlay';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

interface BubbleMenuProps {
  /** The distance of the bubble from the top of the screen. */
  top: number;
  rows: { text: string; icon: string; onPress: () => void; color?: string }[];
  onClose: () => void;
  /** At the left of the button, without an arrow. */
  isBeside?: boolean;
  /** The ground; white when left out. */
  color?: string;
}

/** A menu in a bubble, below the button at the right that opened it. */
export function BubbleMenu({ top, rows, onClose, isBeside, color: backgroundColor = '#FFF' }: BubbleMenuProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Overlay onClose={onClose}>
      <Touchable activeOpacity={1} aria-label="Close menu" onPress={onClose} style={StyleSheet.absoluteFill} />
      <View style={[styles.page, { paddingBottom: bottom + 16 }]}>
        <View style={[styles.above, { height: top }]} />
        <View role="menu" style={[styles.bubble, isBeside && styles.beside, { backgroundColor }]}>
          {!isBeside && <View style={[styles.arrow, { backgroundColor }]} />}
          {rows.map(({ text, icon, onPress, color = ink.text }) => (
            <Touchable key={text} role="menuitem" onPress={onPress} style={styles.row}>
              <SvgImage source={{ uri: icon }} style={styles.icon} />
              <TextComponent variant="DMSansMedium14" style={{ color }}>
                {text}
              </TextComponent>
            </Touchable>
          ))}
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'flex-end', paddingRight: 12, pointerEvents: 'box-none' },
  /** Gives way where the screen ends below the button. */
  above: { flexShrink: 1, pointerEvents: 'none' },
  bubble: {
    paddingVertical: 4,
    borderRadius: 12,
    boxShadow: '0px 4px 16px rgba(7, 12, 26, 0.24)',
  },
  beside: { marginRight: 36 },
  arrow: {
    position: 'absolute',
    top: -4,
    right: 11,
    width: 10,
    height: 10,
    transform: [{ rotate: '45deg' }],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12 },
  icon: { width: 16, height: 16 },
});
