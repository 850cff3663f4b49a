import { StyleSheet, View } from 'react-native';
import { TextComponent } from '@/ui/TextComponent';
import { VehicleImage } from '@/ui/vehicles/VehicleImage';

/** In the place of a vehicle where there is none. */
export const NothingFound = ({ text }: { text: string }) => (
  <View style={styles.place}>
    <VehicleImage uri={undefined} style={styles.car} />
    <TextComponent variant="DMSansMedium16" style={styles.text}>
      {text}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 32 },
  car: { maxWidth: 180 },
  text: { color: '#374257', textAlign: 'center' },
});
