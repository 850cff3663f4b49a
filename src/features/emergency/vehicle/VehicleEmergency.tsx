import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { store } from '@/store';
import { ink } from '@/theme/ink';
import { PositionDialog } from '@/ui/shared/PositionDialog';
import { usePosition } from '@/ui/shared/usePosition';
import { HelpNearby } from '../places/HelpNearby';
import { PlaceHeader } from '../places/PlaceHeader';
import { Mechanic } from './Mechanic';
import { MotorPolicies } from './MotorPolicies';
import { Tips } from './Tips';

/** Help beside the road: the insurer's and the maker's, garages and petrol pumps, the user's mechanic. */
export function VehicleEmergency() {
  const { outcome, isLooking, forget } = usePosition(true);
  useEffect(() => {
    const hasName = Boolean(store.getState().location.locationName);
    callTrackEvent('SOS_VE_page_viewed', {
      SOS_Location_Access: hasName ? 'True' : 'False',
      SOS_Vehicle_Added: 'False',
    });
  }, []);

  return (
    <View style={styles.page}>
      <PlaceHeader title="Vehicle emergency" isLooking={isLooking} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MotorPolicies />
        <HelpNearby kinds={['car_repair', 'gas_station']} isLooking={isLooking} />
        <Mechanic />
        <Tips />
      </ScrollView>
      <PositionDialog outcome={outcome} onClose={forget} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 24, paddingTop: 16, paddingBottom: 24 },
});
