import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { leaveScreen } from '@/navigation/navigation';
import type { FastagRoutes } from '@/navigation/params/fastag';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { NoVehicle } from '@/ui/vehicles/NoVehicle';
import { useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { RechargeForm } from './RechargeForm';

/** Tops up the tag of the selected vehicle. */
export function FastagRecharge({ route: { params } }: { route: { params?: FastagRoutes['FastagRecharge'] } }) {
  const { vehicles, vehicle, isChosen, dataStatus, retry } = useVehicleChoice(params?.vehicleId);
  useEffect(() => {
    callTrackEvent('MC_Fastag_enter_amount_page_viewed');
  }, []);

  if (vehicle && isChosen) return <RechargeForm key={vehicle.id} vehicle={vehicle} isFromLink={!!params?.vehicleId} />;
  return (
    <View style={styles.page}>
      <FastagHeader title="FASTag recharge" goBack={leaveScreen} />
      {vehicles?.length === 0 ? (
        <NoVehicle text="Add your car, and recharge its FASTag here." />
      ) : (
        <DataFetchingCard dataStatus={vehicles ? { loading: true, hasError: false } : dataStatus} retryCall={retry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ink.surface } });
