import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { logVehicleEvent } from '@/platform/events';
import { ink } from '@/theme/ink';
import { rightArrow } from '@/ui/icons/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { logInsuranceArrow } from '../events';
import { askForCall } from './renewal';

interface RenewalStripProps {
  vehicle: VehicleRecord;
  policy: VehiclePolicyRecord | undefined;
  /** At the foot of a page. Without it the strip stands in a card. */
  isBar?: boolean;
}

/** Asks for an adviser's call about the renewal of a policy that ends soon. */
export function RenewalStrip({ vehicle, policy, isBar }: RenewalStripProps) {
  const navigation = useNavigation();
  const [isBusy, run] = useBusy();
  const ground = isBar ? ink.brand : ink.onDark;

  const ask = async () => {
    const lead = await askForCall(vehicle);
    logInsuranceArrow('Renew', vehicle, policy);
    logVehicleEvent('MC_insurance_buy_intent_', vehicle);
    return lead;
  };
  const renew = () => run(ask, { lead: (lead) => navigation.navigate('GetSlotsNewBooking', lead) });

  return (
    <View style={[styles.strip, isBar && styles.bar]}>
      <View style={styles.texts}>
        <TextComponent variant="DMSansRegular12" style={isBar ? styles.light : styles.muted}>
          Do you want to renew policy?
        </TextComponent>
        <TextComponent variant="DMSansSemiBold12" style={isBar ? styles.light : styles.text}>
          {isBar ? 'Get upto 90% disount on renewal' : 'Get upto 25% discount on renewal'}
        </TextComponent>
      </View>
      <Touchable
        aria-label="Renew now"
        hitSlop={6}
        loading={isBusy}
        onPress={renew}
        style={[styles.button, isBar && styles.whiteButton]}
      >
        {isBusy ? (
          <ActivityIndicator size="small" color={ground} />
        ) : (
          <>
            <TextComponent variant="DMSansSemiBold12" style={{ color: ground }}>
              Renew now
            </TextComponent>
            <SvgImage source={{ uri: rightArrow(ground) }} style={styles.arrow} />
          </>
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    // Its texts need more room than the rest of the card has.
    marginHorizontal: -8,
    padding: 10,
    borderRadius: 12,
    backgroundColor: '#F1F3F8',
  },
  bar: { marginHorizontal: 0, paddingVertical: 12, paddingHorizontal: 16, borderRadius: 0, backgroundColor: ink.brand },
  texts: { flex: 1, gap: 4 },
  muted: { color: ink.muted },
  text: { color: ink.text },
  light: { color: ink.onDark },
  button: {
    // As wide as with its text, also while it is busy.
    minWidth: 94,
    height: 36,
    paddingHorizontal: 7,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 18,
    backgroundColor: ink.brand,
  },
  whiteButton: { backgroundColor: ink.onDark },
  arrow: { width: 14, height: 14 },
});
