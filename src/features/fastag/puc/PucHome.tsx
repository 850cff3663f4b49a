import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { leaveScreen } from '@/navigation/navigation';
import type { FastagRoutes } from '@/navigation/params/fastag';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { useMotorVehicleDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PositionDialog } from '@/ui/shared/PositionDialog';
import { usePosition } from '@/ui/shared/usePosition';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { NoVehicle } from '@/ui/vehicles/NoVehicle';
import { useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { VehicleThumbStrip } from '@/ui/vehicles/VehicleThumbStrip';
import { PageVehicle } from '../PageVehicle';
import { Centres } from './Centres';
import { PucCard } from './PucCard';
import { ReminderModal } from './ReminderModal';

/** A vehicle's pollution certificate, and where to get the next one. */
export function PucHome({ route: { params } }: { route: { params?: FastagRoutes['PucHome'] } }) {
  const { vehicles, vehicle, toOthers, select, dataStatus, retry } = useVehicleChoice();
  const [{ reloadStatus }, refresh] = useMotorVehicleDataHook(vehicle?.id);
  const isReminder = params?.type === 'reminder';
  const [isReminding, setIsReminding] = useState(false);
  const { outcome, forget } = usePosition(true);

  const logOpening = useEffectEvent(() => {
    callTrackEvent('MC_PUC_page_viewed');
    logVehicleEvent('MC_PUC_details_', vehicle, {
      Vehicle_number: vehicle?.rcNumber,
      PUC_number: vehicle?.pucDetails?.puccNumber,
      PUC_status: vehicle?.pucDetails?.isPuccActive ? 'Active' : 'Inactive',
    });
  });
  useEffect(() => logOpening(), []);

  // The question belongs to the vehicle of the link: where that is gone, none comes with another vehicle.
  const isAsked = !!vehicles && (!!params?.vehicleId || isReminder);
  const remind = useEffectEvent(() => setIsReminding(!!vehicle));
  useEffect(() => {
    if (isAsked) remind();
  }, [isAsked, params]);

  const refreshDetails = () => {
    void refresh();
    logVehicleEvent('MC_PUC_refresh_', vehicle, {
      Vehicle_number: vehicle?.rcNumber,
      Date_of_refresh: vehicle?.pucDetails?.lastPucRefreshDateTime,
    });
  };

  return (
    <View style={styles.page}>
      <FastagHeader title="PUC" goBack={leaveScreen} showBell={!!vehicle} onPressBell={() => setIsReminding(true)} />
      {vehicles ? (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.vehicle}>
            {vehicle && <PageVehicle vehicle={vehicle} />}
            <VehicleThumbStrip list={vehicles} selectedVehicle={vehicle?.id} onPress={select} hasAddOption />
          </View>
          {toOthers ? (
            <NoVehicle toOthers={toOthers} />
          ) : (
            <PucCard vehicle={vehicle} isRefreshing={reloadStatus.loading} onRefresh={refreshDetails} />
          )}
          <Centres />
        </ScrollView>
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      )}
      {isReminding && vehicle && (
        <ReminderModal
          key={vehicle.id}
          vehicle={vehicle}
          actionOrigin={isReminder ? 'MC home' : 'PUC home'}
          onClose={() => setIsReminding(false)}
        />
      )}
      {/* One question after the other. */}
      <PositionDialog outcome={isReminding ? undefined : outcome} onClose={forget} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 16, padding: 16, paddingTop: 0, paddingBottom: 24 },
  /** The strip scrolls from edge to edge. */
  vehicle: { marginHorizontal: -16 },
});
