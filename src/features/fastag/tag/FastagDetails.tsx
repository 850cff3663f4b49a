/*
 * Shows one car at a time with the card of its toll tag, and starts a recharge for it. The chosen
 * vehicle drives the rest: its id goes to the tag loader and to both busy guards, and the carousel
 * and the thumb strip change it through the same select. For the first 1.5 seconds after mounting
 * a progress bar stands where the card will be. A recharge first asks for the car's terms, and a
 * reply with status 200 opens the recharge screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { leaveScreen } from '@/navigation/navigation';
import { logVehicleEvent } from '@/platform/events';
import { initiateFastagRechargeDetails, useAppDispatch } from '@/store';
import { useFastTagDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { useBusy } from '@/ui/useBusy';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { NoVehicle } from '@/ui/vehicles/NoVehicle';
import { isCar, useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { VehicleCarousel } from '@/ui/vehicles/VehicleCarousel';
import { VehicleNameNumber } from '@/ui/vehicles/VehicleNameNumber';
import { VehicleThumbStrip } from '@/ui/vehicles/VehicleThumbStrip';
import { FastagCard } from './FastagCard';
import { FETCHING, FetchingBalance } from './FetchingBalance';

/** The balance of a car's toll tag, and the way to a recharge. */
export function FastagDetails() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { vehicles, vehicle, toOthers, select, dataStatus, retry } = useVehicleChoice(isCar);
  // Called here and not in the card, so the loader is already in place while FetchingBalance still
  // hides the card. The id is undefined until a car is chosen; the hook can't be skipped then,
  // because hooks must run in the same order on each render.
  const load = useFastTagDataHook(vehicle?.id);
  // Each car has its own terms.
  const [isWideBusy, runWide] = useBusy(vehicle?.id);
  // The second pair keeps the two recharge buttons apart: a press on one doesn't raise the flag of
  // the other, though both run the same recharge.
  const [isSmallBusy, runSmall] = useBusy(vehicle?.id);

  // Turns false once per mount. Choosing another car doesn't bring the bar back.
  const [isFetching, setIsFetching] = useState(true);
  useEffect(() => {
    // The timer is cleared on unmount, so leaving within the 1.5 seconds doesn't set state on a
    // page that is gone.
    const timer = setTimeout(() => setIsFetching(false), FETCHING);
    return () => clearTimeout(timer);
  }, []);

  const openHistory = () => {
    navigation.navigate('FastagHistory');
    logVehicleEvent('MC_Fastag_payment_history_', vehicle, { Vehicle_number: vehicle?.rcNumber });
  };

  // The guard comes in as a parameter, so that the wide button and the one on the card share this
  // code and differ only in whose flag is raised.
  const recharge = (run: typeof runWide) => {
    if (!vehicle) return;
    const loadTerms = async () => {
      const reply = await dispatch(initiateFastagRechargeDetails(vehicle.id));
      logVehicleEvent('MC_Fastag_recharge_now_', vehicle, { Status: true });
      return reply;
    };
    // With another status, or with no reply, the user stays on this page.
    void run(loadTerms, { lead: (reply) => reply?.status === 200 && navigation.navigate('FastagRecharge') });
  };

  const content = () => {
    // The order matters: a list that hasn't arrived also means no vehicle, and would otherwise be
    // shown as having no car.
    if (!vehicles) return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
    if (!vehicle) {
      return (
        <NoVehicle
          text="Add your car, and its FASTag balance is always at hand."
          toOthers={toOthers}
          goneText="There is no FASTag for this vehicle."
        />
      );
    }
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <VehicleCarousel list={vehicles} selectedVehicle={vehicle.id} onSelect={select} />
        <VehicleNameNumber {...vehicle} />
        <VehicleThumbStrip list={vehicles} selectedVehicle={vehicle.id} onPress={select} hasAddOption />
        <View style={styles.card}>
          {isFetching ? (
            <FetchingBalance />
          ) : (
            <FastagCard
              vehicle={vehicle}
              load={load}
              rechargeNow={() => recharge(runWide)}
              rechargeNowCard={() => recharge(runSmall)}
              isWideBusy={isWideBusy}
              isSmallBusy={isSmallBusy}
            />
          )}
        </View>
      </ScrollView>
    );
  };

  // The header stands outside content(), so the way back is there while vehicles load or when
  // there are none. Its sort button opens the history, and waits until the bar has gone.
  return (
    <View style={styles.page}>
      <FastagHeader title="FASTag" goBack={leaveScreen} showSort={!isFetching} onPressSort={openHistory} showBell />
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { alignItems: 'center', gap: 12, paddingBottom: 24 },
  card: { width: '100%', paddingHorizontal: 16, paddingTop: 4 },
});
