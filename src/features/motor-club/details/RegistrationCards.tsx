import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { BaseCard } from '@/ui/cards/BaseCard';
import { TextComponent } from '@/ui/TextComponent';

type Row = [label: string, value: string | number | undefined];

const sections = (vehicle: VehicleRecord): [title: string, rows: Row[]][] => [
  [
    'Registration details',
    [
      ['RC status', vehicle.isRcActive ? 'Active' : 'Inactive'],
      ['RC expiry', vehicle.rcExpiryDate],
      ['Registration RTO', vehicle.rcRTO],
    ],
  ],
  [
    'Vehicle information',
    [
      ['Manufacturer', vehicle.manufacturer],
      ['Year of manufacture', vehicle.manufactureDate],
      ['Model', vehicle.model],
      ['Vairant', vehicle.variant],
      ['Class', vehicle.vehicleClass],
      ['Fuel type', vehicle.fuelType],
      ['Seating capacity', vehicle.seatingCapacity],
      ['Unladen weight', vehicle.unladenWeight],
      ['Wheel base', vehicle.wheelBase],
    ],
  ],
  [
    'Engine details',
    [
      ['Engine number', vehicle.engineNumber],
      ['Chassis number', vehicle.chassisNumber],
      ['Cubic centimetre', vehicle.cc],
      ['No. of cylinders', vehicle.numberOfCylinders],
    ],
  ],
];

/** What is not known, or zero, has no row. */
export const RegistrationCards = ({ vehicle }: { vehicle: VehicleRecord }) =>
  sections(vehicle).map(([title, rows]) => (
    <BaseCard key={title} variant="PORTFOLIO_CARD_MEDIUM" width="100%" style={styles.card}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.value}>
        {title}
      </TextComponent>
      {rows
        .filter(([, value]) => value && value !== '0')
        .map(([label, value]) => (
          <View key={label} style={styles.row}>
            <TextComponent variant="DMSansRegular12" numberOfLines={3} style={styles.label}>
              {label}
            </TextComponent>
            <TextComponent variant="DMSansSemiBold12" numberOfLines={3} style={[styles.value, styles.right]}>
              {value}
            </TextComponent>
          </View>
        ))}
    </BaseCard>
  ));

const styles = StyleSheet.create({
  card: { gap: 20, padding: 16, backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', gap: 16 },
  label: { width: 126, color: ink.muted },
  value: { color: ink.text },
  right: { width: SIZES.width - 222 },
});
