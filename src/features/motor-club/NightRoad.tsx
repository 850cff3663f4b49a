import { StyleSheet, View } from 'react-native';
import motorClubNight from '@/assets/motorClub/motorClubNight.json';
import { SeenAnimation } from '@/ui/SeenAnimation';

/** The moving picture behind the top of the dark cards and pages on which a vehicle is added. */
export const NightRoad = () => (
  <View style={styles.top}>
    <SeenAnimation source={motorClubNight} style={styles.road} />
  </View>
);

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  road: { width: '100%' },
});
