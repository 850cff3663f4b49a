import { ActivityIndicator, StyleSheet } from 'react-native';
import type { BillerRecord } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { chevronRight } from '@/ui/icons/kit';
import { BillerIcon } from '@/ui/payments/BillerIcon';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface BillersCardProps {
  biller: BillerRecord;
  isLast: boolean;
  isBusy: boolean;
  onPress: () => void;
}

/** One row of the list of billers. */
export const BillersCard = ({ biller, isLast, isBusy, onPress }: BillersCardProps) => (
  <Touchable aria-busy={isBusy} onPress={onPress} style={[styles.row, !isLast && styles.line]}>
    <BillerIcon uri={biller.iconUrl} size={44} />
    <TextComponent variant="DMSansMedium14" style={styles.name}>
      {biller.name}
    </TextComponent>
    {isBusy ? (
      <ActivityIndicator size="small" color={ink.brand} />
    ) : (
      <SvgImage source={{ uri: chevronRight(ink.muted) }} style={styles.chevron} />
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  line: { borderBottomWidth: 1, borderColor: ink.line },
  name: { flex: 1, color: ink.text },
  chevron: { width: 7, height: 12 },
});
