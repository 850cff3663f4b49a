import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import type { ChallanRecord, VehicleRecord } from '@/api/types/motorClub';
import { copy } from '@/assets/icons';
import { getEmptyChallanXml } from '@/assets/payments/pictures';
import { logVehicleEvent } from '@/platform/events';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { check } from '@/ui/icons/line';
import { Nothing } from '@/ui/Nothing';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { CardButton } from './CardButton';
import { copyNumber } from './copyNumber';
import { DarkCard } from './DarkCard';
import { useOpenChallan } from './useOpenChallan';

interface ChallanCardProps {
  challans: ChallanRecord[];
  vehicle: VehicleRecord;
  markAsPaid: (challanId: Id) => void;
}

/** The fines that are still to be paid, side by side. */
export function ChallanCard({ challans, vehicle, markAsPaid }: ChallanCardProps) {
  const navigation = useNavigation();
  const open = useOpenChallan(vehicle);
  if (!challans.length) {
    return (
      <Nothing picture={getEmptyChallanXml()} title="No challan found" text="Great job! You have no unpaid challans." />
    );
  }

  const isOne = challans.length === 1;
  return (
    <ScrollView
      horizontal
      scrollEnabled={!isOne}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {challans.map((challan) => {
        const { id, challanNumber, amount } = challan;
        const attributes = { Vehicle_number: vehicle.rcNumber, Challan_number: challanNumber };
        const mark = () => {
          markAsPaid(id);
          logVehicleEvent('MC_challan_payment_status_', vehicle, { ...attributes, Status: 'Paid' });
        };
        const pay = () => {
          navigation.navigate('ChallanDetails', { challanId: id });
          logVehicleEvent('MC_challan_payment_initiated_', vehicle, attributes);
        };
        return (
          <DarkCard
            key={id}
            label={`View challan ${challanNumber}`}
            onPress={() => open(challan)}
            width={SIZES.width - (isOne ? 32 : 56)}
          >
            <View style={styles.row}>
              <View style={styles.texts}>
                <TextComponent variant="DMSansRegular12" style={styles.pale}>
                  Challan id
                </TextComponent>
                <TextComponent variant="DMSansSemiBold16" numberOfLines={2} style={styles.light}>
                  {challanNumber}
                </TextComponent>
              </View>
              <Touchable aria-label="Copy challan number" hitSlop={12} onPress={() => void copyNumber(challanNumber)}>
                <SvgImage source={{ uri: copy(ink.onDark) }} style={styles.icon} />
              </Touchable>
            </View>
            <View style={[styles.row, styles.buttons]}>
              <CardButton title="Mark paid" icon={check(ink.onDark)} onPress={mark} />
              <CardButton title={amount ? `Pay ₹${amount}` : 'Pay'} isGreen onPress={pay} />
            </View>
          </DarkCard>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, pointerEvents: 'box-none' },
  texts: { flex: 1, gap: 4, pointerEvents: 'none' },
  pale: { color: '#C4CBD9' },
  light: { color: ink.onDark },
  icon: { width: 24, height: 24 },
  buttons: { justifyContent: 'flex-end' },
});
