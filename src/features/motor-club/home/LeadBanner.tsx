import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { FeatureCardItem, VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { useAppSelector } from '@/store';
import { BriefDisabledPressable } from '@/ui/buttons/BriefDisabledPressable';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { logInsuranceArrow } from '../events';
import { askForCall } from '../policies/renewal';
import { BuyNowModal } from './BuyNowModal';

interface LeadBannerProps {
  card: FeatureCardItem;
  vehicle: VehicleRecord;
  policy: VehiclePolicyRecord | undefined;
}

/** Offers a call about the insurance of a vehicle: to ask, or to renew. */
export function LeadBanner({ card, vehicle, policy }: LeadBannerProps) {
  const navigation = useNavigation();
  const [isBusy, run] = useBusy();
  /** The sheet stays open beneath the booking, for a user who comes back without a time. */
  const [isThanking, setIsThanking] = useState(false);
  const isBooked = useAppSelector(({ hotLeadState }) => hotLeadState.leadResponse?.leadUpdated);
  if (isThanking && isBooked) setIsThanking(false);
  const isTalk = Boolean(card.showTalkToUsBanner);
  const title = isTalk ? 'Talk to us' : 'Renew Now';

  const request = async () => {
    const lead = await askForCall(vehicle);
    if (card.showRenewalBanner) logInsuranceArrow('Renew', vehicle, policy);
    return lead;
  };

  return (
    <View style={[styles.banner, isTalk ? styles.talk : styles.renewal]}>
      <View style={styles.texts}>
        {isTalk ? (
          <>
            <TextComponent variant="DMSansBold12" style={styles.dark}>
              Your insurance is expiring soon
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={styles.dark}>
              Stay covered by renewing before the due date.
            </TextComponent>
          </>
        ) : (
          <>
            <TextComponent variant="DMSansRegular12" style={styles.light}>
              Renew with us to get upto
            </TextComponent>
            <TextComponent variant="DMSansBold20" style={styles.light}>
              90% off
            </TextComponent>
          </>
        )}
      </View>
      <BriefDisabledPressable
        aria-label={title}
        aria-busy={isBusy}
        hitSlop={8}
        onPress={() =>
          void run(request, {
            show: () => setIsThanking(true),
            lead: (lead) => navigation.navigate('GetSlotsNewBooking', lead),
          })
        }
        style={styles.button}
      >
        {isBusy ? (
          <ActivityIndicator size="small" color="#1B4EE8" />
        ) : (
          <TextComponent variant="DMSansSemiBold12" style={styles.buttonText}>
            {title}
          </TextComponent>
        )}
      </BriefDisabledPressable>
      {isThanking && <BuyNowModal vehicle={vehicle} onDone={() => setIsThanking(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  talk: { backgroundColor: '#FBEAEA' },
  renewal: { backgroundColor: '#0D246B' },
  texts: { flex: 1 },
  dark: { color: '#591414' },
  light: { color: '#FFFFFF' },
  button: {
    minWidth: 84,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 25,
    backgroundColor: '#FFFFFF',
  },
  buttonText: { color: '#1B4EE8' },
});
