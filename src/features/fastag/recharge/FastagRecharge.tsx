import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { leaveScreen } from '@/navigation/navigation';
import type { FastagRoutes } from '@/navigation/params/fastag';
import { callTrackEvent } from '@/platform/analytics';
import { useFastTagDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { NoVehicle } from '@/ui/vehicles/NoVehicle';
import { isCar, useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { PageVehicle } from '../PageVehicle';
import { MissingTag } from '../tag/MissingTag';
import { RechargeForm } from './RechargeForm';

/** Tops up the tag of one vehicle. */
export function FastagRecharge({ route: { params } }: { route: { params?: FastagRoutes['FastagRecharge'] } }) {
  const { vehicles, vehicle, toOthers, dataStatus, retry } = useVehicleChoice(isCar);
  useEffect(() => {
    callTrackEvent('MC_Fastag_enter_amount_page_viewed');
  }, []);

  if (vehicle) return <Recharge key={vehicle.id} vehicle={vehicle} isFromLink={!!params?.vehicleId} />;
  return (
    <View style={styles.page}>
      <FastagHeader title="FASTag recharge" goBack={leaveScreen} />
      {vehicles ? (
        <NoVehicle
          text="Add your car, and recharge its FASTag here."
          toOthers={toOthers}
          goneText="There is no FASTag for this vehicle."
        />
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      )}
    </View>
  );
}

interface RechargeProps {
  vehicle: VehicleRecord;
  isFromLink: boolean;
}

function Recharge(props: RechargeProps) {
  const load = useFastTagDataHook(props.vehicle.id);
  if (load[0].data) return <RechargeForm {...props} load={load} />;
  return (
    <View style={styles.page}>
      <FastagHeader title="FASTag recharge" goBack={leaveScreen} />
      <PageVehicle vehicle={props.vehicle} />
      <View style={styles.card}>
        <MissingTag load={load} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  card: { padding: 16 },
});
