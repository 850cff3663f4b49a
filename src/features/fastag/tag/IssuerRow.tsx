/*
 * Draws one bank of the list in FastagHome as a pressable row with its logo, name and chevron.
 */
import { StyleSheet } from 'react-native';
import type { FastagIssuer } from '@/api/types/motorClub';
import { ink } from '@/theme/ink';
import { chevronNext } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { IssuerLogo } from './IssuerLogo';

interface IssuerRowProps {
  issuer: FastagIssuer;
  /**
   * The row draws the line below itself, so the last one has to leave it out: the border of the
   * list closes there.
   */
  isLast: boolean;
  /**
   * Takes no argument. The caller's closure knows which issuer the row stands for.
   */
  onPress: () => void;
}

/**
 * A name may take three lines; the row is at least 64 high and grows with it.
 */
export const IssuerRow = ({ issuer: { name, iconUrl }, isLast, onPress }: IssuerRowProps) => (
  <Touchable aria-label={name} onPress={onPress} style={[styles.row, !isLast && styles.ruled]}>
    <IssuerLogo uri={iconUrl} />
    <TextComponent variant="DMSansSemiBold14" numberOfLines={3} style={styles.name}>
      {name}
    </TextComponent>
    <SvgImage source={{ uri: chevronNext(ink.muted) }} style={styles.chevron} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, padding: 12 },
  ruled: { borderBottomWidth: 1, borderColor: ink.line },
  name: { flex: 1, color: ink.text },
  chevron: { width: 16, height: 16 },
});
