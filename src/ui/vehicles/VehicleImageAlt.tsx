import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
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

/** How much smaller a long name gets at most. */
const SMALLEST = 0.3;

/** As large as its place allows. */
function ModelName({ name }: { name: string }) {
  const [place, setPlace] = useState(0);
  const [natural, setNatural] = useState(0);
  // Neither is known at first, and a phone takes no scale that isn't a number.
  const scale = Math.min(1, Math.max(SMALLEST, place / (natural || 1)));
  const text = (
    <TextComponent
      variant="DMSansBlack60"
      numberOfLines={1}
      allowFontScaling={false}
      onLayout={({ nativeEvent }) => setNatural(nativeEvent.layout.width)}
      style={styles.name}
    >
      {name}
    </TextComponent>
  );
  return (
    <View aria-hidden onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.width)} style={styles.nameLayer}>
      <View style={[styles.wide, { opacity: natural && place ? 1 : 0, transform: [{ scale }] }]}>{text}</View>
      <LinearGradient
        colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0)', '#FFFFFF', '#FFFFFF']}
        locations={[0, 0.3, 0.7, 1]}
        style={[styles.fade, { height: 70 * scale }]}
      />
    </View>
  );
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
      <ModelName key={model} name={model || 'Model'} />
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
  nameLayer: { position: 'absolute', top: 0, left: 13, right: 0, height: 70, alignItems: 'center', overflow: 'hidden' },
  // Wide enough for any name, which is made smaller as a whole.
  wide: { width: 1_000, alignItems: 'center', transformOrigin: 'top' },
  name: { color: 'rgba(13, 36, 107, 0.2)', textTransform: 'uppercase' },
  fade: { position: 'absolute', top: 0, left: 0, right: 0 },
  road: { position: 'absolute', bottom: 0, left: 0, right: 0, aspectRatio: 215 / 46 },
  vehicle: { aspectRatio: VEHICLE_RATIO, marginHorizontal: 12 },
});
