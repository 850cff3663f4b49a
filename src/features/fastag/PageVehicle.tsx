import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { VehicleImage } from '@/ui/vehicles/VehicleImage';
import { VehicleNameNumber } from '@/ui/vehicles/VehicleNameNumber';

/** Which vehicle a page is about: its picture beside its name and number. */
export const PageVehicle = ({ vehicle }: { vehicle: VehicleRecord }) => (
  <View style={styles.row}>
    <View style={styles.picture}>
      <VehicleImage uri={vehicle.imageUrl} />
    </View>
    <View style={styles.name}>
      <VehicleNameNumber make={vehicle.make} model={vehicle.model} rcNumber={vehicle.rcNumber} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  picture: { width: '30%' },
  name: { flex: 1, alignItems: 'center' },
});
