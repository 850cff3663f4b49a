import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { receiver } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { plus } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

export interface ContactCardProps {
  /** In a square of 40. */
  picture: ReactNode;
  /** What a tap does. */
  title: string;
  /** The person's name, or why the user should add a contact. */
  text: string;
  /** Nobody is there to be called yet. */
  isMissing?: boolean;
  isDark?: boolean;
  /** On the round button; a receiver when left out. */
  icon?: (color: string) => string;
  onPress: () => void;
}

const LARGE = { variant: 'DMSansSemiBold14', numberOfLines: 2 } as const;
const SMALL = { variant: 'DMSansMedium12_5' } as const;

/** Calls one contact, or invites the user to add a contact. */
export function ContactCard({
  picture,
  title,
  text,
  isMissing,
  isDark,
  icon = isMissing ? plus : receiver,
  onPress,
}: ContactCardProps) {
  const color = isDark ? ink.onDark : ink.text;
  const [above, below] = isMissing ? [LARGE, SMALL] : [SMALL, LARGE];
  return (
    <Touchable onPress={onPress} style={[styles.card, isDark && styles.dark]}>
      <View aria-hidden>{picture}</View>
      <View style={styles.texts}>
        <TextComponent {...above} style={{ color }}>
          {title}
        </TextComponent>
        <TextComponent {...below} style={{ color }}>
          {text}
        </TextComponent>
      </View>
      <View style={styles.button}>
        <SvgImage source={{ uri: icon(ink.brand) }} style={styles.icon} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#E6EEFE',
  },
  dark: { backgroundColor: '#0D246B' },
  texts: { flex: 1, gap: 4 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: ink.onDark,
  },
  icon: { width: 20, height: 20 },
});
