import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { Inert } from '@/ui/Inert';
import { usePosition } from '@/ui/shared/usePosition';
import { TwoHeightSheet } from '@/ui/TwoHeightSheet';
import { HelpNearby } from '../places/HelpNearby';
import { PlaceHeader } from '../places/PlaceHeader';
import { useIsPlaceKnown } from '../places/useIsPlaceKnown';
import { FamilyDoctor } from './FamilyDoctor';
import { FamilyInsurers } from './FamilyInsurers';
import { Helpline } from './Helpline';

const HEIGHTS = [0.2 * SIZES.height - 40, SIZES.height - 20] as const;

/** Help in a medical emergency: 112, hospitals and ambulances nearby, the family's doctor and the insurers. */
export function MedicalEmergency() {
  const { isLooking } = usePosition(true, { asks: false });
  const [isSheetHigh, setIsSheetHigh] = useState(false);
  const isKnown = useIsPlaceKnown();
  useEffect(() => callTrackEvent('SOS_ME_page_viewed', { SOS_Location_Access: isKnown ? 'Yes' : 'No' }), [isKnown]);

  return (
    <View style={styles.page}>
      <Inert when={isSheetHigh}>
        <View style={styles.page}>
          <PlaceHeader title="Medical emergency" isLooking={isLooking} />
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <Helpline />
            <HelpNearby kinds={['ambulance', 'hospital']} isLooking={isLooking} />
            <FamilyDoctor />
          </ScrollView>
        </View>
      </Inert>
      {isSheetHigh && <View style={styles.shade} />}
      <TwoHeightSheet heights={HEIGHTS} onMove={setIsSheetHigh}>
        <FamilyInsurers />
      </TwoHeightSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  // The sheet covers the foot of the page.
  content: { gap: 24, paddingTop: 16, paddingBottom: 155 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
