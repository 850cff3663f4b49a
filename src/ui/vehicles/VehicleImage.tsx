import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { settings } from '@/common/settings';
import { SvgImage } from '../svg/SvgImage';

export interface VehicleImageProps {
  uri: string | undefined;
  /** For example a maximum width. */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export const VEHICLE_RATIO = 1.725;

const stockCar = `${settings.pictureStore}/vantiro_app/image/vehicles/Car_125_70.svg`;

/** Fills its parent; a stock car stands for a vehicle without a picture. */
export function VehiclePicture({ uri }: { uri: string | undefined }) {
  const address = uri || stockCar;
  if (address.endsWith('.svg')) return <SvgImage source={{ uri: address }} style={styles.fill} />;
  return <Image source={{ uri: address }} resizeMode="contain" style={styles.fill} />;
}

/** As wide as its place. Without `onPress` the touches go to the component around it. */
export function VehicleImage({ uri, style, onPress }: VehicleImageProps) {
  if (!onPress) {
    return (
      <View style={[styles.box, styles.untouched, style]}>
        <VehiclePicture uri={uri} />
      </View>
    );
  }
  return (
    <Pressable role="button" aria-label="Vehicle" onPress={onPress} style={[styles.box, style]}>
      <VehiclePicture uri={uri} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', aspectRatio: VEHICLE_RATIO, alignItems: 'center', justifyContent: 'center' },
  untouched: { pointerEvents: 'none' },
  fill: { width: '100%', height: '100%' },
});
