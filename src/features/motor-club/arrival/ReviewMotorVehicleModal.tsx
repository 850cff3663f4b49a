import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';
import { VehicleCarousel } from '@/ui/vehicles/VehicleCarousel';
import { VehicleNameNumber } from '@/ui/vehicles/VehicleNameNumber';
import { VehicleThumbStrip } from '@/ui/vehicles/VehicleThumbStrip';
import { LabelledRows } from '../LabelledRows';

interface ReviewMotorVehicleModalProps {
  open: boolean;
  vehicleList: VehicleRecord[];
  /** The selected one. */
  vehicleDetails: VehicleRecord | undefined;
  onChange: (vehicle: VehicleRecord) => void;
  onProceed: () => void;
  onClose: () => void;
}

const Arrow = drawing(arrowRight('#FFFFFF'));

/** The vehicles that the user still has to confirm. */
export const ReviewMotorVehicleModal = ({
  open,
  vehicleList,
  vehicleDetails: vehicle,
  onChange,
  onProceed,
  onClose,
}: ReviewMotorVehicleModalProps) =>
  open &&
  vehicle && (
    <BottomSheet tapCloses={false} onClose={onClose}>
      <SheetTitle title="Confirm if these vehicles belongs to you?" onClose={onClose} />
      <View style={styles.wide}>
        <VehicleCarousel list={vehicleList} selectedVehicle={vehicle.id} onSelect={onChange} />
      </View>
      <VehicleNameNumber {...vehicle} isNew />
      <VehicleThumbStrip list={vehicleList} selectedVehicle={vehicle.id} onPress={onChange} />
      <View style={styles.card}>
        <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
          Registration details
        </TextComponent>
        <LabelledRows
          rows={[
            ['Owner', vehicle.ownerName],
            ['RC status', vehicle.isRcActive ? 'Active' : 'Inactive'],
            ['RC expiry', vehicle.rcExpiryDate],
            ['registration RTO', vehicle.rcRTO],
          ]}
        />
      </View>
      <PrimaryButton title="Add to motor club" ImageComponent={Arrow} onPress={onProceed} />
    </BottomSheet>
  );

const styles = StyleSheet.create({
  /** From edge to edge of the sheet. */
  wide: { marginHorizontal: -16 },
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  title: { color: ink.text },
});
