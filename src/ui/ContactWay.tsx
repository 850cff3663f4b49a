import { StyleSheet, View } from 'react-native';
import { copy } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

interface ContactWayProps {
  /** The text of the button: "Call" or "Write". */
  name: string;
  icon: (color: string) => string;
  value: string;
  onOpen: () => void;
  onCopy: () => void;
}

/** One way to reach a firm: a number or an address, to be used or copied. */
export const ContactWay = ({ name, icon, value, onOpen, onCopy }: ContactWayProps) => (
  <View style={styles.row}>
    <SvgImage source={{ uri: icon(ink.muted) }} style={styles.icon} />
    <TextComponent variant="DMSansMedium14" style={styles.value}>
      {value}
    </TextComponent>
    <Touchable aria-label={name} hitSlop={6} onPress={onOpen} style={[styles.button, styles.main]}>
      <SvgImage source={{ uri: icon(ink.onDark) }} style={styles.icon} />
    </Touchable>
    <Touchable aria-label={`Copy ${value}`} hitSlop={6} onPress={onCopy} style={styles.button}>
      <SvgImage source={{ uri: copy(ink.brand) }} style={styles.icon} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 6,
    paddingLeft: 16,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 30,
  },
  icon: { width: 18, height: 18 },
  // In a browser a long address would push the buttons out.
  value: { flex: 1, minWidth: 0, color: ink.text },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: ink.surface,
  },
  main: { backgroundColor: ink.brand },
});
