import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { FastagRecord, VehicleRecord } from '@/api/types/motorClub';
import { recharge } from '@/assets/icons';
import { logVehicleEvent } from '@/platform/events';
import { fetchBillerFastTagAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { refresh } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { RechargeButton } from '../RechargeButton';
import { BalanceTime } from './BalanceTime';
import { IssuerLine } from './IssuerLine';
import { MissingTag, type Tag } from './MissingTag';

interface FastagCardProps {
  vehicle: VehicleRecord;
  load: Tag;
  rechargeNow: () => void;
  /** The small button beside the balance does the same. */
  rechargeNowCard: () => void;
  isWideBusy: boolean;
  isSmallBusy: boolean;
}

export function FastagCard({ vehicle, load, ...recharging }: FastagCardProps) {
  const [{ data: fastag }] = load;
  const logOpening = useEffectEvent(() =>
    logVehicleEvent('MC_Fsatag_details_', vehicle, {
      Vehicle_number: vehicle.rcNumber,
      Status: fastag?.isFastagActive,
      Balance_status: fastag?.isBalanceSufficient ? 'Sufficient' : 'Low',
      Balance_amount: fastag?.currentBalance,
    }),
  );
  useEffect(() => logOpening(), []);
  return fastag ? <Balance vehicle={vehicle} fastag={fastag} {...recharging} /> : <MissingTag load={load} />;
}

function Balance({
  vehicle,
  fastag,
  rechargeNow,
  rechargeNowCard,
  isWideBusy,
  isSmallBusy,
}: Omit<FastagCardProps, 'load'> & { fastag: FastagRecord }) {
  const [isRefreshing, run] = useBusy();
  const color = fastag.isBalanceSufficient ? ink.brand : '#B60C28';

  const refreshData = async () => {
    const { vehicleId, billerId = '', lastUpdatedAt } = fastag;
    await fetchBillerFastTagAsyncAction({ vehicleId, billerId });
    logVehicleEvent('MC_Fastag_refresh_', vehicle, {
      Vehicle_number: vehicle.rcNumber,
      Date_of_refresh: lastUpdatedAt,
    });
  };

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <TextComponent variant="DMSansSemiBold16" style={styles.text}>
          FASTag balance
        </TextComponent>
        <View style={styles.state}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <TextComponent variant="DMSansSemiBold12" style={{ color }}>
            {fastag.isBalanceSufficient ? 'Sufficient balance' : 'Low balance'}
          </TextComponent>
        </View>
      </View>
      <View>
        <View style={styles.row}>
          <TextComponent variant="DMSansSemiBold28" numberOfLines={1} adjustsFontSizeToFit style={styles.balance}>
            ₹ {fastag.currentBalance}
          </TextComponent>
          {fastag.isUpdateEnabled ? (
            <SmallButton title="Refresh" icon={refresh} isBusy={isRefreshing} onPress={() => void run(refreshData)} />
          ) : (
            <SmallButton
              title="Recharge"
              icon={recharge}
              isGreen
              isBusy={isSmallBusy}
              disabled={isWideBusy}
              onPress={rechargeNowCard}
            />
          )}
        </View>
        <BalanceTime at={fastag.lastUpdatedAt} />
      </View>
      <IssuerLine vehicle={vehicle} />
      <RechargeButton
        title="Recharge now"
        loading={isWideBusy}
        disabled={isRefreshing || isSmallBusy}
        onPress={rechargeNow}
      />
    </View>
  );
}

interface SmallButtonProps {
  title: string;
  icon: (color: string) => string;
  isGreen?: boolean;
  isBusy: boolean;
  disabled?: boolean;
  onPress: () => void;
}

function SmallButton({ title, icon, isGreen, isBusy, disabled, onPress }: SmallButtonProps) {
  const color = isGreen ? '#0A7D4E' : '#374257';
  return (
    <Touchable
      aria-label={title}
      hitSlop={8}
      loading={isBusy}
      disabled={disabled}
      onPress={onPress}
      style={[styles.small, isGreen && styles.green]}
    >
      {isBusy ? (
        <ActivityIndicator size={14} color={color} />
      ) : (
        <>
          <SvgImage source={{ uri: icon(color) }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold12" style={{ color }}>
            {title}
          </TextComponent>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, color: ink.text },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  balance: { flex: 1, color: ink.text },
  small: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 92,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: '#EDF0F7',
  },
  green: { backgroundColor: '#DDF3E9' },
  icon: { width: 16, height: 16 },
});
