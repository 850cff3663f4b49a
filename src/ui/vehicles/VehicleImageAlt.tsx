import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { vehicleBack } from '@/assets/motorClub/pictures';
import { SvgImage } from '../svg/SvgImage';
import { TextComponent } from '../TextComponent';
import { VEHICLE_RATIO, VehiclePicture } from './VehicleImage';

export interface VehicleImageAltProps {
  uri?: string;
  model?: string;
  onPress?: () => void;
}

/** The vehicle on its road, in front of the name of its model, which is written large and fades out. */
export function VehicleImageAlt({ uri, model, onPress }: VehicleImageAltProps) {
  return (
    <Pressable
      role={onPress && 'button'}
      accessible={Boolean(onPress)}
      tabIndex={onPress ? 0 : -1}
      onPress={onPress}
      style={[styles.box, !onPress && styles.untouched]}
    >
      <View style={styles.nameLayer} aria-hidden>
        <TextComponent
          variant="DMSansBlack60"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.3}
          allowFontScaling={false}
          style={styles.name}
        >
          {model || 'Model'}
        </TextComponent>
        <LinearGradient
          colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0)', '#FFFFFF', '#FFFFFF']}
          locations={[0, 0.3, 0.7, 1]}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <SvgImage source={{ uri: vehicleBack }} style={styles.road} />
      <View style={styles.vehicle}>
        <VehiclePicture uri={uri} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', aspectRatio: VEHICLE_RATIO },
  untouched: { pointerEvents: 'none' },
  nameLayer: { position: 'absolute', top: 0, left: 13, right: 0, overflow: 'hidden' },
  name: { color: 'rgba(13, 36, 107, 0.2)', textAlign: 'center', textTransform: 'uppercase' },
  road: { position: 'absolute', bottom: 0, left: 0, right: 0, aspectRatio: 215 / 46 },
  vehicle: { aspectRatio: VEHICLE_RATIO, marginHorizontal: 12 },
});
