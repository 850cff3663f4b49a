/*
 * Lays out one import as a row, with texts on the left and a button on the right. It keeps no
 * state: the caller supplies the content, the colours and the press, and its style comes last, so
 * it can override the card's own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface ImportCardProps {
  /** The pictures and the first line. */
  head: ReactNode;
  /** What stands below it. */
  children?: ReactNode;
  button: string;
  /**
   * The label on it has a fixed colour, ink.text, so this one has to stand out against that.
   */
  buttonColor: string;
  onPress: () => void;
  /** Its width and ground. */
  style: StyleProp<ViewStyle>;
}

/** How one import is going, and the button that leads on. */
export const ImportCard = ({ head, children, button, buttonColor, onPress, style }: ImportCardProps) => (
  <View style={[styles.card, style]}>
    <View style={styles.texts}>
      <View style={styles.row}>{head}</View>
      {children}
    </View>
    <Touchable hitSlop={8} onPress={onPress} style={[styles.button, { backgroundColor: buttonColor }]}>
      <TextComponent variant="DMSansSemiBold12" style={styles.label}>
        {button}
      </TextComponent>
    </Touchable>
  </View>
);

/**
 * The texts take the room the button leaves, and minHeight lets the card grow with its children.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72, padding: 12, borderRadius: 12 },
  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  button: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 16 },
  label: { color: ink.text },
});
