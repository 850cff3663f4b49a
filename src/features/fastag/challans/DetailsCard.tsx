import { StyleSheet, View } from 'react-native';
import type { ChallanRecord, VehicleRecord } from '@/api/types/motorClub';
import { copy } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCopyHint } from '@/ui/useCopyHint';
import { CardButton } from './CardButton';
import { challanDay } from './challanDay';
import { DarkCard } from './DarkCard';
import { useOpenChallan } from './useOpenChallan';

/** The fines that were paid, one below the other. */
export function DetailsCard({ challans, vehicle }: { challans: ChallanRecord[]; vehicle: VehicleRecord }) {
  const open = useOpenChallan(vehicle);
  const { copy: copyText, hint } = useCopyHint();
  return (
    <View style={styles.list}>
      {challans.map((challan) => {
        const { id, challanNumber = '', amount, accusedName, challanPaymentDate } = challan;
        const view = () => open(challan);
        return (
          <DarkCard key={id} label={`View challan ${challanNumber}`} onPress={view} width="100%">
            <View style={styles.row}>
              <TextComponent variant="DMSansMedium14" numberOfLines={1} style={[styles.texts, styles.pale]}>
                {challanNumber}
              </TextComponent>
              <Touchable aria-label="Copy challan number" hitSlop={12} onPress={() => copyText(challanNumber)}>
                <SvgImage source={{ uri: copy(ink.onDark) }} style={styles.icon} />
              </Touchable>
            </View>
            <View style={[styles.row, styles.untouched]}>
              <View style={styles.texts}>
                <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.light}>
                  {accusedName}
                </TextComponent>
                <TextComponent variant="DMSansRegular12" style={styles.pale}>
                  {vehicle.rcNumber}
                </TextComponent>
              </View>
              {Boolean(amount) && (
                <TextComponent variant="DMSansSemiBold20" style={styles.light}>
                  ₹ {amount}/-
                </TextComponent>
              )}
            </View>
            <View style={styles.row}>
              <TextComponent variant="DMSansMedium14" style={[styles.texts, styles.light]}>
                Paid{challanPaymentDate ? ` on ${challanDay(challanPaymentDate)}` : ''}
              </TextComponent>
              <CardButton title="View details" onPress={view} />
            </View>
          </DarkCard>
        );
      })}
      {hint}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'box-none' },
  untouched: { pointerEvents: 'none' },
  texts: { flex: 1, pointerEvents: 'none' },
  pale: { color: '#C4CBD9' },
  light: { color: ink.onDark },
  icon: { width: 24, height: 24 },
});
