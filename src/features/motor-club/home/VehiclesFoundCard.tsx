import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { addMoreVehicleText, brickWall, mcText2 } from '@/assets/motorClub/pictures';
import { SIZES } from '@/theme/theme';
import { BriefDisabledPressable } from '@/ui/buttons/BriefDisabledPressable';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { VehicleImageNameNumberComponentAlt } from '@/ui/vehicles/VehicleImageNameNumberComponentAlt';
import { logClubClick } from '../events';
import { BorderAnimatedButton } from './BorderAnimatedButton';
import { StarredTextContainer } from './StarredTextContainer';

/** The vehicles that were found for a user who has looked at none of them yet. */
export function VehiclesFoundCard({ vehicles }: { vehicles: VehicleRecord[] }) {
  const navigation = useNavigation();

  const explore = () => {
    navigation.navigate('VehicalFoundScreen');
    const names = vehicles.map(
      ({ make, model, rcNumber }, index) => `Vehicle${index + 1} - ${make ?? ''} - ${model ?? ''}, ${rcNumber ?? ''}`,
    );
    logClubClick('Explore Motor Club', 'MCcard', names.join(', '));
  };

  return (
    <View style={styles.panel}>
      <SvgImage source={{ uri: brickWall }} style={styles.wall} />
      <SvgImage source={{ uri: mcText2 }} style={styles.name} />
      <View>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.text}>
          Congratulations !
        </TextComponent>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          Your vehicles are added to motor club
        </TextComponent>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {vehicles.map((vehicle) => (
          <View key={vehicle.id} style={styles.card}>
            <View style={styles.vehicle}>
              <VehicleImageNameNumberComponentAlt {...vehicle} rcNumberType="rounded" />
            </View>
          </View>
        ))}
        <BriefDisabledPressable
          aria-label="Add more vehicles"
          onPress={() => navigation.navigate('MotorAddVehical')}
          style={[styles.card, styles.stretched]}
        >
          <SvgImage source={{ uri: addMoreVehicleText }} style={styles.more} />
        </BriefDisabledPressable>
      </ScrollView>
      <StarredTextContainer style={styles.promises} />
      <View style={styles.button}>
        <BorderAnimatedButton title="Explore Motor Club" onPress={explore} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, paddingVertical: 24, overflow: 'hidden', backgroundColor: '#0B102A' },
  wall: { position: 'absolute', top: 0, left: 0, right: 0, aspectRatio: 360 / 192 },
  name: { alignSelf: 'center', width: '52.5%', aspectRatio: 189 / 48 },
  text: { color: '#E9EEFF', textAlign: 'center' },
  cards: { alignItems: 'flex-start', gap: 12, paddingHorizontal: 22 },
  card: {
    width: (SIZES.width - 22) * 0.8,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 16,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
  },
  stretched: { alignSelf: 'stretch' },
  vehicle: { width: '67%' },
  more: { width: '40%', aspectRatio: 110 / 92 },
  promises: { width: '80%', alignSelf: 'center' },
  button: { paddingHorizontal: 20 },
});
