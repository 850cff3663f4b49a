import { type ColorValue, StyleSheet, View } from 'react-native';
import { getVehicleNumberStarsXml } from '@/assets/motorClub/pictures';
import { SvgImage } from '../svg/SvgImage';

export interface PlateStripProps {
  color: ColorValue;
}

/** The country strip at the left of a number plate, which clips it to its corners. */
export const PlateStrip = ({ color }: PlateStripProps) => (
  <View style={[styles.strip, { backgroundColor: color }]}>
    <SvgImage source={{ uri: getVehicleNumberStarsXml() }} style={styles.emblem} />
  </View>
);

const styles = StyleSheet.create({
  strip: { paddingTop: 1, paddingBottom: 2, paddingLeft: 4, paddingRight: 5.78, justifyContent: 'center' },
  emblem: { width: 13.2, height: 19 },
});
