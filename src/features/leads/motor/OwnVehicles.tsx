import dayjs from 'dayjs';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { LeadMotorPolicy } from '@/api/types/leads';
import { parseDate } from '@/common/rules/dates';
import { restructureRCNumber, withoutSpaces } from '@/common/rules/registration';
import { useHotLeadVehicleDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { DotCarousel } from '@/ui/DotCarousel';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { PlateStrip } from '@/ui/vehicles/PlateStrip';
import { VehicleImage } from '@/ui/vehicles/VehicleImage';
import { Chevron } from '../Chevron';

interface OwnVehiclesProps {
  /** The number of the vehicle whose lead is being saved. */
  busy: string | undefined;
  onChoose: (vehicle: LeadMotorPolicy) => void;
}

type Vehicle = LeadMotorPolicy & { isExpired: boolean };

/** The user's vehicles that have or had a policy. Vehicles with an expired policy come first. */
export function OwnVehicles({ busy, onChoose }: OwnVehiclesProps) {
  const [{ data }] = useHotLeadVehicleDataHook();
  const vehicles: Vehicle[] = [
    ...(data.expiredMotorPolicies ?? []).map((policy) => ({ ...policy, isExpired: true })),
    ...(data.currentMotorPolicies ?? []).map((policy) => ({ ...policy, isExpired: false })),
  ];
  const [only] = vehicles;
  if (!only) return null;

  const isAlone = vehicles.length === 1;
  const draw = (vehicle: Vehicle) => (
    <VehicleCard
      vehicle={vehicle}
      isWide={isAlone}
      isBusy={busy === withoutSpaces(vehicle.vehicleNumber ?? '')}
      onPress={() => onChoose(vehicle)}
    />
  );
  return (
    <View style={styles.section}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
        Insurance for existing vehicles
      </TextComponent>
      {isAlone ? (
        draw(only)
      ) : (
        <View style={styles.edgeToEdge}>
          <DotCarousel data={vehicles} slideWidth={164 + vehicles.length} inset={16} renderItem={draw} />
        </View>
      )}
    </View>
  );
}

interface VehicleCardProps {
  vehicle: Vehicle;
  isWide: boolean;
  isBusy: boolean;
  onPress: () => void;
}

function VehicleCard({ vehicle, isWide, isBusy, onPress }: VehicleCardProps) {
  const { vehicleNumber, vehicleLogo, vehicleDescription, endDate, planType, isExpired } = vehicle;
  const end = parseDate(endDate);
  const until = end ? dayjs(end).format('D MMM YYYY') : endDate;
  const name = vehicleDescription || 'N/A';
  return (
    <BaseCard variant="HOT_LEAD_QUESTIONAIRE" hasSvg width={isWide ? '100%' : 156} style={styles.card}>
      <View style={isWide && styles.wideTop}>
        <VehicleImage uri={vehicleLogo} style={styles.picture} />
        <View style={styles.about}>
          {vehicleNumber ? (
            <View style={styles.plate}>
              <PlateStrip color="#153EB9" />
              <TextComponent variant="DMSansBold12" numberOfLines={1} style={styles.number}>
                {restructureRCNumber(withoutSpaces(vehicleNumber))}
              </TextComponent>
            </View>
          ) : (
            !isWide && <View style={styles.noPlate} />
          )}
          <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.name}>
            {name}
          </TextComponent>
        </View>
      </View>
      <View style={styles.divider} />
      <View style={isWide ? styles.wideFoot : styles.foot}>
        <TextComponent variant="DMSansMedium12" style={styles.end}>
          {`Policy ${isExpired ? 'expired' : 'expires'}${until ? ` on ${until}` : ''}`}
        </TextComponent>
        <View style={styles.pill}>
          <TextComponent variant="DMSansSemiBold10" numberOfLines={1} style={styles.pillText}>
            {planType || 'N/A'}
          </TextComponent>
        </View>
      </View>
      <Touchable aria-label={`Insure ${name}`} loading={isBusy} hitSlop={10} onPress={onPress} style={styles.button}>
        {isBusy ? <ActivityIndicator size={14} color="#FFF" aria-label="Loading" /> : <Chevron color="#FFF" />}
      </Touchable>
    </BaseCard>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { color: ink.text, textAlign: 'center' },
  // The page leaves 16 free at its sides.
  edgeToEdge: { marginHorizontal: -16 },
  card: { gap: 8, padding: 12, borderWidth: 1, borderColor: ink.line },
  wideTop: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { maxWidth: 110, height: 64 },
  about: { flexShrink: 1, gap: 6 },
  plate: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#153EB9',
    borderRadius: 4,
  },
  // As high as a plate, so that the names stand in one line.
  noPlate: { height: 24 },
  number: { paddingHorizontal: 6, color: ink.text },
  name: { height: 44, color: ink.text },
  divider: { height: 1, backgroundColor: ink.line },
  foot: { gap: 8 },
  wideFoot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  end: { flexShrink: 1, color: '#C22F1B' },
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
  },
  pillText: { color: ink.text },
  button: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ink.brand,
  },
});
