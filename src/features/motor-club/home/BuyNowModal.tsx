import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { adviserCalls } from '@/assets/motorClub/pictures';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { VehicleImageNameNumberComponent } from '@/ui/vehicles/VehicleImageNameNumberComponent';

interface BuyNowModalProps {
  vehicle: VehicleRecord;
  onDone: () => void;
}

/** Thanks for a request for a quote, and says what comes next. Drawn only while it is open. */
export function BuyNowModal({ vehicle, onDone }: BuyNowModalProps) {
  useEffect(() => {
    callTrackEvent('MC_request_quote_page_viewed');
  }, []);
  return (
    <BottomSheet tapCloses={false} onClose={onDone}>
      <SvgImage source={{ uri: adviserCalls }} style={styles.picture} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansBold20" role="heading" style={styles.title}>
          Thank you for interest
        </TextComponent>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          A Vantiro product expert will contact you shortly to share the quote.
        </TextComponent>
      </View>
      <View style={styles.card}>
        <VehicleImageNameNumberComponent
          variant="VAR_14"
          name={getVehicleDisplayName(vehicle)}
          imageUrl={vehicle.imageUrl}
          rcNumber={vehicle.rcNumber}
        />
      </View>
      <BlueShadowButton title="Done" onPress={onDone} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 159, aspectRatio: 160 / 87 },
  texts: { gap: 4, marginVertical: 12 },
  title: { color: ink.text, textAlign: 'center' },
  text: { color: '#374257', textAlign: 'center' },
  card: { padding: 12, marginBottom: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 20 },
});
