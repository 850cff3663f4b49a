import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { useFrozen } from '@/ui/useFrozen';
import { NoVehicle } from '@/ui/vehicles/NoVehicle';
import { useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { VehicleCarousel } from '@/ui/vehicles/VehicleCarousel';
import { VehicleNameNumber } from '@/ui/vehicles/VehicleNameNumber';
import { VehicleThumbStrip } from '@/ui/vehicles/VehicleThumbStrip';
import { VehicleOwner } from '../owner/VehicleOwner';
import { KeyFigures } from './KeyFigures';
import { RegistrationCards } from './RegistrationCards';

/** What the registration certificate says about the selected vehicle. */
export function VehicleHome() {
  const { vehicles, vehicle: selected, toOthers, select, dataStatus, retry } = useVehicleChoice();
  const vehicle = useFrozen(selected);

  useEffect(() => {
    callTrackEvent('MC_vehicle_details_page_viewed');
  }, []);

  const content = () => {
    if (!vehicles) return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
    if (!vehicle) {
      return (
        <NoVehicle text="Add your vehicle, and its registration details are always at hand." toOthers={toOthers} />
      );
    }
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <VehicleCarousel list={vehicles} selectedVehicle={vehicle.id} onSelect={select} />
        <View style={styles.details}>
          <VehicleNameNumber {...vehicle} />
          <VehicleOwner
            owner={{ name: vehicle.ownerName || 'N/A', familyMemberId: vehicle.familyMemberId }}
            addToFamilyMember={!vehicle.isOwnerAssigned}
            isCenter={vehicle.isOwnerAssigned}
            vehicalObj={vehicle}
          />
          <VehicleThumbStrip list={vehicles} selectedVehicle={vehicle.id} onPress={select} hasAddOption />
          <KeyFigures vehicle={vehicle} />
          <RegistrationCards vehicle={vehicle} />
        </View>
      </ScrollView>
    );
  };

  return (
    <View style={styles.page}>
      <PageHeader title="Vehicle details" />
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { paddingBottom: 32 },
  details: { gap: 16, paddingHorizontal: 16 },
});
