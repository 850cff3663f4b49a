import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { Id } from '@/api/types/common';
import type { ChallanRecord, VehicleRecord } from '@/api/types/motorClub';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { check } from '@/ui/icons/line';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';
import { PageVehicle } from '../PageVehicle';
import { ChallanFacts } from './ChallanFacts';

interface ChallanPaymentModalProps {
  challan: ChallanRecord;
  vehicle: VehicleRecord;
  markAsPaid: (challanId: Id) => void;
  onClose: () => void;
}

const Tick = drawing(check(ink.brand));

/** Asks whether the fine is paid, when the user comes back from the page of the traffic police. */
export function ChallanPaymentModal({ challan, vehicle, markAsPaid, onClose }: ChallanPaymentModalProps) {
  useEffect(() => {
    callTrackEvent('MC_challan_confirm_payment_page_viewed');
  }, []);
  const close = (Status: 'Paid' | 'Not Paid') => {
    onClose();
    logVehicleEvent('MC_challan_payment_status_', vehicle, {
      Vehicle_number: vehicle.rcNumber,
      Status,
      Challan_number: challan.challanNumber,
    });
  };
  const mark = () => {
    markAsPaid(challan.id);
    close('Paid');
  };
  return (
    <BottomSheet onClose={onClose} tapCloses={false}>
      <SheetTitle title="Confirm payment" onClose={() => close('Not Paid')} />
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        Mark the challan as paid if you have already completed the payment
      </TextComponent>
      <PageVehicle vehicle={vehicle} />
      <ChallanFacts challan={challan} vehicle={vehicle} />
      <TextComponent variant="DMSansSemiBold16" style={styles.question}>
        Made the payment?
      </TextComponent>
      <ThemeButton title="Mark as paid" variant="blue-light" SvgIcon={Tick} onPress={mark} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  text: { color: '#374257' },
  question: { marginTop: 8, textAlign: 'center', color: ink.text },
});
