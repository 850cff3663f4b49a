import { ScrollView, StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { engineCapacity, engineCylinder, weight } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

const figures = [
  { field: 'unladenWeight', unit: 'kilograms', icon: weight() },
  { field: 'cc', unit: 'Cubic capacity', icon: engineCapacity() },
  { field: 'numberOfCylinders', unit: 'Cylinder', icon: engineCylinder() },
] as const;

export const KeyFigures = ({ vehicle }: { vehicle: VehicleRecord }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.band} contentContainerStyle={styles.row}>
    {figures.map(({ field, unit, icon }) => (
      <View key={field} style={styles.tile}>
        <SvgImage source={{ uri: icon }} style={styles.icon} />
        <TextComponent variant="DMSansBold16_1" style={styles.value}>
          {vehicle[field] || '–'}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.unit}>
          {unit}
        </TextComponent>
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  band: { borderRadius: 16, backgroundColor: '#0B1221' },
  row: { flexGrow: 1, justifyContent: 'space-between', gap: 8, padding: 16 },
  tile: { minWidth: (SIZES.width - 96) / 3, alignItems: 'center', gap: 4 },
  icon: { width: 40, height: 40 },
  value: { color: ink.onDark },
  unit: { color: ink.onDark, opacity: 0.7 },
});
