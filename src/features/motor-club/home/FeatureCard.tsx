import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { FeatureCardItem, VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { arrowUpRight } from '@/assets/icons';
import { action, useAppDispatch } from '@/store';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { openAddPolicy } from '../policies/addFlow';
import { CARD_STATUS_MAP, looksOf } from './featureCardLooks';
import { LeadBanner } from './LeadBanner';

interface FeatureCardProps {
  card: FeatureCardItem;
  vehicle: VehicleRecord;
  /** The vehicle's present one. */
  policy: VehiclePolicyRecord | undefined;
}

/** The pages on which the user deals with what a card warns of. */
const routes = {
  'PUC EXPIRED': 'PucHome',
  'FASTAG LOW_BALANCE': 'FastagDetails',
  'FASTAG NOT_FOUND': 'FastagHome',
  'CHALLAN UNPAID': 'ChallanHome',
} as const;

/** The state of a vehicle's insurance, fines, FASTag or pollution certificate, as the server sends it. */
export function FeatureCard({ card, vehicle, policy }: FeatureCardProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { cardType, status, title, subTitle, value, ctaText } = card;
  const hasBanner = Boolean(card.showRenewalBanner || card.showTalkToUsBanner);
  const { icon, ratio, echo } = looksOf(cardType);
  const chip = CARD_STATUS_MAP[status];

  const open = () => {
    const route = cardType === 'INSURANCE' ? 'MotorHome' : routes[`${cardType} ${status}` as keyof typeof routes];
    if (!route) return;
    dispatch(action.motorAction.stateChange({ selectVehicleId: vehicle.id }));
    // The page shows the selected vehicle. With a `vehicleId` the certificate's page would open the reminder sheet.
    navigation.navigate(route);
    if (cardType === 'INSURANCE') openAddPolicy(vehicle);
  };

  return (
    <View style={styles.card}>
      <Touchable
        role={ctaText ? 'button' : 'none'}
        disabled={!ctaText}
        onPress={open}
        style={[styles.body, !ctaText && styles.untouched]}
      >
        <View style={styles.row}>
          <View style={styles.title}>
            <SvgImage source={{ uri: icon }} style={{ width: 18, aspectRatio: ratio }} />
            <TextComponent variant="DMSansMedium12" style={styles.muted}>
              {title}
            </TextComponent>
          </View>
          {chip && (
            <View style={[styles.chip, { backgroundColor: chip.background }]}>
              <View style={[styles.dot, { backgroundColor: chip.color }]} />
              <TextComponent variant="DMSansSemiBold10" style={[styles.chipText, { color: chip.color }]}>
                {chip.text}
              </TextComponent>
            </View>
          )}
        </View>
        <View style={styles.row}>
          {!hasBanner && (
            <SvgImage
              source={{ uri: echo.picture }}
              style={[styles.echo, { aspectRatio: echo.ratio, right: echo.right, bottom: echo.bottom }]}
            />
          )}
          <View style={styles.facts}>
            <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.muted}>
              {subTitle}
            </TextComponent>
            <TextComponent variant="DMSansSemiBold14" style={styles.value}>
              {value}
            </TextComponent>
          </View>
          {ctaText && (
            <View style={styles.action}>
              <TextComponent variant="DMSansSemiBold12" style={styles.actionText}>
                {ctaText}
              </TextComponent>
              <SvgImage source={{ uri: arrowUpRight('#1B4EE8') }} style={styles.arrow} />
            </View>
          )}
        </View>
      </Touchable>
      {hasBanner && <LeadBanner card={card} vehicle={vehicle} policy={policy} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', borderRadius: 12, overflow: 'hidden', backgroundColor: '#E9EEFF' },
  body: { gap: 8, padding: 12 },
  /** The tap is the vehicle's. */
  untouched: { pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  muted: { color: '#4C4C4C' },
  value: { color: '#000000' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 10,
  },
  dot: { width: 5, height: 5, borderRadius: 3 },
  chipText: { textTransform: 'uppercase' },
  facts: { flex: 1 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  actionText: { color: '#1B4EE8' },
  arrow: { width: 11, height: 11 },
  echo: { position: 'absolute', width: 60, opacity: 0.5, pointerEvents: 'none' },
});
