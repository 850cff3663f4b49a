import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { ChallanBannerXml } from '@/assets/payments/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';

interface DarkCardProps {
  /** For a tap beside the buttons. */
  label: string;
  onPress: () => void;
  width: DimensionValue;
  children: ReactNode;
}

/** The card behind a fine. It can be pressed beside the buttons that it contains. */
export const DarkCard = ({ label, onPress, width, children }: DarkCardProps) => (
  <View style={[styles.card, { width }]}>
    <SvgImage source={{ uri: ChallanBannerXml }} coverBack style={styles.pattern} />
    <Touchable aria-label={label} onPress={onPress} style={StyleSheet.absoluteFill} />
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { height: 190, borderRadius: 20, backgroundColor: '#0B1226', overflow: 'hidden' },
  pattern: { position: 'absolute', top: 90, right: 0, bottom: -90, left: 0, opacity: 0.1 },
  content: { flex: 1, justifyContent: 'space-between', padding: 16, pointerEvents: 'box-none' },
});
