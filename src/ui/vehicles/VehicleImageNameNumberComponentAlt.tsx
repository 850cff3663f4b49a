import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { VehicleImageAlt } from './VehicleImageAlt';
import { VehicleNameNumber } from './VehicleNameNumber';

export interface VehicleImageNameNumberComponentAltProps extends Pick<VehicleRecord, 'make' | 'model' | 'rcNumber'> {
  imageUrl?: string;
  rcNumberType?: string;
  adjustsFontSizeToFit?: boolean;
  /** Between the number plate and the picture. */
  rowGap?: number;
}

/** A column: name and number plate above the vehicle on its road. */
export const VehicleImageNameNumberComponentAlt = ({
  imageUrl,
  rowGap = 20,
  ...vehicle
}: VehicleImageNameNumberComponentAltProps) => (
  <View style={[styles.column, { rowGap }]}>
    <VehicleNameNumber {...vehicle} isNew />
    <VehicleImageAlt model={vehicle.model} uri={imageUrl} />
  </View>
);

const styles = StyleSheet.create({ column: { width: '100%', alignItems: 'center' } });
