import { StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { vehiclePlaceholder } from '@/assets/emergency/pictures';
import { radioOff, radioOn } from '@/assets/icons';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { VehiclePicture } from '@/ui/vehicles/VehicleImage';
import { VehicleNumberComponent } from '@/ui/vehicles/VehicleNumberComponent';

export const VEHICLE_CARD = 250;

interface VehicleCardProps {
  policy: Policy;
  isChosen: boolean;
  onPress: () => void;
}

export function VehicleCard({ policy: { motor }, isChosen, onPress }: VehicleCardProps) {
  const { make, model, registrationNumber, modelImageUrl } = motor ?? {};
  return (
    <Touchable
      role="radio"
      aria-label={[make, model, registrationNumber].filter(Boolean).join(' ')}
      aria-checked={isChosen}
      disabled={isChosen}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen]}
    >
      <View style={styles.picture}>
        {modelImageUrl ? (
          <VehiclePicture uri={modelImageUrl} />
        ) : (
          <SvgImage source={{ uri: vehiclePlaceholder }} style={styles.placeholder} />
        )}
        <SvgImage source={{ uri: isChosen ? radioOn(ink.brand) : radioOff('#9AA5B8') }} style={styles.mark} />
      </View>
      <View style={styles.texts}>
        {model && (
          <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.text}>
            {cutText(model, 12)}
          </TextComponent>
        )}
        {make && (
          <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.muted}>
            {cutText(make, 12)}
          </TextComponent>
        )}
        {registrationNumber && (
          <View style={styles.plate}>
            <VehicleNumberComponent value={registrationNumber} isTight />
          </View>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: VEHICLE_CARD,
    height: 92,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  chosen: { borderColor: ink.brand },
  picture: { alignItems: 'center', justifyContent: 'center', width: 110, height: 60 },
  placeholder: { width: 107, height: 48 },
  mark: { position: 'absolute', top: -8, left: 0, width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
  text: { color: ink.text },
  muted: { color: ink.muted },
  plate: { alignSelf: 'flex-start', marginTop: 4 },
});
