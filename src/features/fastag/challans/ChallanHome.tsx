import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { leaveScreen } from '@/navigation/navigation';
import type { FastagRoutes } from '@/navigation/params/fastag';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { RefreshLink } from '@/ui/RefreshLink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { TwoHeightSheet } from '@/ui/TwoHeightSheet';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { NoVehicle } from '@/ui/vehicles/NoVehicle';
import { useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { VehicleThumbStrip } from '@/ui/vehicles/VehicleThumbStrip';
import { PageVehicle } from '../PageVehicle';
import { ChallanBottomSheet } from './ChallanBottomSheet';
import { ChallanCard } from './ChallanCard';
import { DetailsCard } from './DetailsCard';
import { StatusBanner } from './StatusBanner';
import { useChallans } from './useChallans';
import { useMarkAsPaid } from './useMarkAsPaid';

const PENDING = 'pending';
const LOW = SIZES.height * 0.15;
const HIGH = SIZES.height * 0.83;

/** The traffic fines of one vehicle. */
export function ChallanHome({ route: { params } }: { route: { params?: FastagRoutes['ChallanHome'] } }) {
  const { vehicles, vehicle, toOthers, select, dataStatus, retry } = useVehicleChoice();
  // The tab of a link counts only for the link's vehicle.
  const asked = { params, tab: params?.type || PENDING };
  const [{ tab, params: opened }, setTab] = useState(asked);
  if (opened !== params) setTab(asked);
  useEffect(() => {
    callTrackEvent('MC_challan_details_page_viewed');
  }, []);

  const content = () => {
    if (vehicles && vehicle) {
      const strip = (
        <VehicleThumbStrip
          list={vehicles}
          selectedVehicle={vehicle.id}
          onPress={(picked) => {
            setTab({ params, tab: PENDING });
            select(picked);
          }}
          hasAddOption
        />
      );
      return (
        <Challans
          key={vehicle.id}
          vehicle={vehicle}
          strip={strip}
          tab={tab}
          onTab={(chosen) => setTab({ params, tab: chosen })}
        />
      );
    }
    if (vehicles) return <NoVehicle text="Add your vehicle, and no traffic fine escapes you." toOthers={toOthers} />;
    return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
  };

  return (
    <View style={styles.page}>
      <FastagHeader title="Challan" goBack={leaveScreen} showBell />
      {content()}
    </View>
  );
}

interface ChallansProps {
  vehicle: VehicleRecord;
  strip: React.JSX.Element;
  tab: string;
  onTab: (tab: string) => void;
}

function Challans({ vehicle, strip, tab, onTab }: ChallansProps) {
  const { pending, paid, offences, lastChecked, isHeld, isChecking, dataStatus, check } = useChallans(vehicle);
  const canCheck = useAppSelector(({ motorState }) => motorState.vehicleDetailsResponse?.isCheckChallanEnabled);
  const [isMarking, markAsPaid] = useMarkAsPaid(vehicle.id);
  const [isSheetHigh, setIsSheetHigh] = useState(false);
  const isPending = tab === PENDING || !paid.length;

  const logOpening = useEffectEvent(() =>
    logVehicleEvent('MC_challan_status_', vehicle, {
      Vehicle_number: vehicle.rcNumber,
      Pending_status: pending.length,
      Paid_status: paid.length,
    }),
  );
  useEffect(() => logOpening(), []);

  const checkAgain = () => {
    check();
    logVehicleEvent('MC_challan_refresh_', vehicle, { Vehicle_number: vehicle.rcNumber, Date_of_refresh: lastChecked });
  };

  if (!isHeld) {
    return (
      <View style={styles.fill}>
        <PageVehicle vehicle={vehicle} />
        {strip}
        <DataFetchingCard dataStatus={dataStatus} retryCall={check} />
      </View>
    );
  }
  return (
    <View style={styles.fill}>
      <LinearGradient colors={['#EBEEF5', '#FFFFFF']} style={StyleSheet.absoluteFill} />
      <ScrollView scrollEnabled={!isSheetHigh} contentContainerStyle={{ paddingBottom: isPending ? LOW + 32 : 32 }}>
        <StatusBanner pending={pending.length} paid={paid.length} />
        <PageVehicle vehicle={vehicle} />
        {strip}
        <View style={styles.bar}>
          {paid.length ? (
            <View style={styles.tabs}>
              <Tab title="Pending" isChosen={isPending} onPress={() => onTab(PENDING)} />
              <Tab title="Paid" isChosen={!isPending} onPress={() => onTab('paid')} />
            </View>
          ) : (
            <TextComponent variant="DMSansSemiBold16" style={[styles.tabs, styles.text]}>
              Pending challan
            </TextComponent>
          )}
          <View style={styles.check}>
            {canCheck && <RefreshLink title="Check challan" isBusy={isChecking} onPress={checkAgain} />}
            {!!lastChecked && (
              <TextComponent variant="DMSansRegular12" style={styles.muted}>
                last checked: {dayjs(lastChecked).format('D MMM YYYY')}
              </TextComponent>
            )}
          </View>
        </View>
        {isMarking ? (
          <View style={styles.marking}>
            <DataFetchingCard dataStatus={{ loading: true, hasError: false }} retryCall={check} />
          </View>
        ) : isPending ? (
          <ChallanCard challans={pending} vehicle={vehicle} markAsPaid={markAsPaid} />
        ) : (
          <DetailsCard challans={paid} vehicle={vehicle} />
        )}
      </ScrollView>
      {isSheetHigh && <View style={styles.veil} />}
      {isPending && (
        <TwoHeightSheet heights={[LOW, HIGH]} onMove={setIsSheetHigh}>
          <ChallanBottomSheet offences={offences} />
        </TwoHeightSheet>
      )}
    </View>
  );
}

const Tab = ({ title, isChosen, onPress }: { title: string; isChosen: boolean; onPress: () => void }) => (
  <Touchable
    role="tab"
    aria-label={title}
    aria-selected={isChosen}
    hitSlop={4}
    onPress={onPress}
    style={[styles.tab, isChosen && styles.chosen]}
  >
    <TextComponent variant="DMSansSemiBold14" style={{ color: isChosen ? ink.onDark : ink.muted }}>
      {title}
    </TextComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  fill: { flex: 1 },
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4, rowGap: 12, padding: 16 },
  tabs: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  text: { color: ink.text },
  tab: { justifyContent: 'center', height: 36, paddingHorizontal: 12, borderRadius: 18, backgroundColor: '#E4E9F2' },
  chosen: { backgroundColor: '#0D246B' },
  check: { alignItems: 'flex-end', gap: 4, marginLeft: 'auto' },
  muted: { color: ink.muted },
  marking: { height: 200 },
  /** Over the header too. */
  veil: { ...StyleSheet.absoluteFill, top: -160, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
