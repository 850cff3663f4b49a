import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { getChallanXml, recharge, watchIcon } from '@/assets/icons';
import { logVehicleEvent } from '@/platform/events';
import { useMotorCarouselDataHook, useNewMotorVehicleChallanDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { CardButton } from './CardButton';
import { ServiceCard, StatusPill } from './ServiceCard';

/** The fines of the selected vehicle. They load if the server has them and the store doesn't. */
export function HomeChallanCard({ vehicle }: { vehicle: VehicleRecord }) {
  const navigation = useNavigation();
  const [{ data: carousel }] = useMotorCarouselDataHook();
  const { challanAvailableVehicleIds, challanSyncInProgressVehicleIds } = carousel?.challanSyncDetails ?? {};
  const isThis = (id: unknown) => String(id) === String(vehicle.id);
  const isAvailable = challanAvailableVehicleIds?.some(isThis) ?? true;
  const [{ data: entry, loading, hasError }] = useNewMotorVehicleChallanDataHook(isAvailable, vehicle.id);

  const isAwaited = isAvailable && !entry && !hasError;
  const isFetching = loading || isAwaited || Boolean(challanSyncInProgressVehicleIds?.some(isThis));
  const unpaid = entry?.challanDetails?.filter(({ isChallanPaid }) => !isChallanPaid).length ?? 0;

  const open = () => {
    navigation.navigate('ChallanHome', { vehicleId: vehicle.id });
    logVehicleEvent('MC_challan_intent_', vehicle, { MC_HP: true });
  };
  const card = { title: 'Challan', icon: getChallanXml(), onPress: open };

  if (isFetching) {
    return (
      <ServiceCard {...card} button={<CardButton title="Pay now" look="green" icon={recharge} onPress={open} />}>
        <View style={styles.fetching}>
          <SvgImage source={{ uri: watchIcon(ink.muted) }} style={styles.watch} />
          <TextComponent variant="DMSansSemiBold10" style={styles.muted}>
            Fetching in progress
          </TextComponent>
        </View>
      </ServiceCard>
    );
  }
  if (!unpaid) {
    return (
      <ServiceCard
        {...card}
        // After a failure nobody knows whether there are fines.
        status={hasError && !entry ? undefined : { text: '0 Challan found', isGood: true }}
        button={<CardButton title="Check now" onPress={open} />}
      />
    );
  }
  return (
    <ServiceCard
      {...card}
      aside={
        <View style={styles.attention}>
          <View style={styles.dot} />
          <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={styles.red}>
            Needs attention
          </TextComponent>
        </View>
      }
      button={<CardButton title="Pay now" look="green" icon={recharge} onPress={open} />}
    >
      <View style={styles.found}>
        <StatusPill text={`${unpaid} Challan found`} isGood={false} />
        {!!entry?.lastChallanCheckDate && (
          <TextComponent variant="DMSansRegular12" style={styles.muted}>
            last checked: {dayjs(entry.lastChallanCheckDate).format('D MMM YYYY')}
          </TextComponent>
        )}
      </View>
    </ServiceCard>
  );
}

const styles = StyleSheet.create({
  fetching: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: '#EDF0F7',
  },
  watch: { width: 14, height: 14 },
  muted: { color: ink.muted },
  found: { alignItems: 'flex-start', gap: 8 },
  attention: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#B60C28' },
  red: { color: '#B60C28' },
});
