import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { receiver } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { plus } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface ContactCardProps {
  /** In a square of 40. */
  picture: ReactNode;
  /** What a tap does. */
  title: string;
  /** Who it is, or what is gained by adding somebody. */
  text: string;
  /** Nobody is there to be called yet. */
  isMissing?: boolean;
  isDark?: boolean;
  onPress: () => void;
}

/** One person to be called in an emergency, or the invitation to add them. */
export function ContactCard({ picture, title, text, isMissing, isDark, onPress }: ContactCardProps) {
  const color = isDark ? ink.onDark : ink.text;
  const [first, second] = isMissing ? [title, text] : [text, title];
  return (
    <Touchable
      aria-label={isMissing ? title : `${title}: ${text}`}
      onPress={onPress}
      style={[styles.card, isDark && styles.dark]}
    >
      {picture}
      <View style={[styles.texts, !isMissing && styles.upwards]}>
        <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={{ color }}>
          {first}
        </TextComponent>
        <TextComponent variant="DMSansMedium12_5" style={{ color }}>
          {second}
        </TextComponent>
      </View>
      <View style={styles.button}>
        <SvgImage source={{ uri: (isMissing ? plus : receiver)(ink.brand) }} style={styles.icon} />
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
  /** What the tap does stands above the name. */
  upwards: { flexDirection: 'column-reverse' },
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
