import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import type { ReachableParamList } from '@/navigation/routes';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch } from '@/store';
import { useAddedVehicles } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { TextComponent } from '@/ui/TextComponent';
import { useHeld } from '@/ui/useHeld';
import { VehicleCarousel } from '@/ui/vehicles/VehicleCarousel';
import { VehicleImage } from '@/ui/vehicles/VehicleImage';
import { VehicleNameNumber } from '@/ui/vehicles/VehicleNameNumber';
import { VehicleThumbStrip } from '@/ui/vehicles/VehicleThumbStrip';
import { VehicleOwner } from '../owner/VehicleOwner';
import { useKnownSelection } from '../useKnownSelection';
import { KeyFigures } from './KeyFigures';
import { RegistrationCards } from './RegistrationCards';

const { motorAction } = action;

/** What the registration certificate says about the selected vehicle. */
export function VehicleHome() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<ReachableParamList, 'VehicleHome'>>();
  const { vehicles, selected, dataStatus, retry } = useAddedVehicles();
  const vehicle = useHeld(selected);

  useEffect(() => {
    callTrackEvent('MC_vehicle_details_page_viewed');
  }, []);
  useKnownSelection(vehicles);
  const asked = params?.vehicleId;
  useEffect(() => {
    if (asked) dispatch(motorAction.stateChange({ selectVehicleId: asked }));
  }, [asked, dispatch]);

  const select = ({ id }: VehicleRecord) => dispatch(motorAction.stateChange({ selectVehicleId: id }));

  const content = () => {
    if (!vehicles) return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
    if (!vehicles.length) return <NoVehicle />;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <VehicleCarousel list={vehicles} selectedVehicle={vehicle?.id} onSelect={select} />
        {vehicle && (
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
        )}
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

function NoVehicle() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const addVehicle = () => {
    dispatch(action.motorAddAction.reset());
    navigation.navigate('MotorAddVehical');
  };
  return (
    <View style={styles.empty}>
      <VehicleImage uri={undefined} style={styles.car} />
      <TextComponent variant="DMSansMedium16" style={styles.text}>
        Add your vehicle, and its registration details are always at hand.
      </TextComponent>
      <PrimaryButton title="Add vehicle" onPress={addVehicle} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { paddingBottom: 32 },
  details: { gap: 16, paddingHorizontal: 16 },
  empty: { flex: 1, justifyContent: 'center', gap: 24, padding: 16 },
  car: { width: '60%', alignSelf: 'center' },
  text: { color: '#374257', textAlign: 'center' },
});
