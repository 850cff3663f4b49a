import { useNavigation } from '@react-navigation/native';
import { Fragment, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { brickWall, elipse36, mcText3 } from '@/assets/motorClub/pictures';
import { sameId } from '@/common/ids';
import { useBackPress } from '@/navigation/back';
import { openHome } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { logVisit } from '@/platform/events';
import { action, getfastagBillersDetails, useAppDispatch, useAppSelector } from '@/store';
import { useAddedVehicles } from '@/store/hooks';
import { SvgImage } from '@/ui/SvgImage';
import { useFrozen } from '@/ui/useFrozen';
import { useKnownSelection } from '@/ui/vehicles/useKnownSelection';
import { VehicleCarousel } from '@/ui/vehicles/VehicleCarousel';
import { VehicleOwner } from '../owner/VehicleOwner';
import { AddPolicyMethodModal } from '../policies/AddPolicyMethodModal';
import { SyncStatus } from '../policies/SyncStatus';
import { FuelDetail } from './FuelDetail';
import { Loader } from './Loader';
import { MotorClubHeader } from './MotorClubHeader';
import { useClubLink, useFoundVehicles, useWayHome } from './useClubRules';
import { VehicleCards } from './VehicleCards';

const { motorAction, motorAddAction } = action;

const GROUND = '#E6EEFE';

/** The motor club: all that is known of one vehicle, with the others beside it. */
export function MotorHome() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { vehicles, selected, isOutdated, dataStatus, reloadStatus, retry } = useAddedVehicles();
  const vehicle = useFrozen(selected);
  // A card holds its owner's sheet, so it stays in its place until that is closed.
  const shown = useFrozen(vehicles);

  useWayHome(vehicles);
  useKnownSelection(vehicles);
  const { link, isLinked } = useClubLink(vehicles, isOutdated);
  const pendingVehicles = useFoundVehicles(isLinked);
  const linkType = sameId(link?.vehicleId, vehicle?.id) ? link?.type : undefined;
  const page = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (link?.vehicleId) page.current?.scrollTo({ y: 0 });
  }, [link?.vehicleId]);

  const hasBillers = useAppSelector(({ getfastagBillers }) => getfastagBillers.data !== null);
  useEffect(() => {
    callTrackEvent('MC_home_page_viewed');
    logVisit('MC home');
    if (!hasBillers) void dispatch(getfastagBillersDetails());
  }, []);

  useBackPress(openHome);

  const addVehicle = () => {
    callTrackEvent('MC_add_vehicle_intent');
    dispatch(motorAddAction.reset());
    navigation.navigate('MotorAddVehical');
  };

  return (
    <View style={styles.page}>
      <MotorClubHeader
        hasBorder
        hasSoS
        hasAdd
        vehicle={vehicle}
        onBack={openHome}
        handleAddVehical={addVehicle}
        pendingVehicles={pendingVehicles}
        epsilonMark={pendingVehicles > 0}
      />
      {vehicles?.length ? (
        <ScrollView ref={page} contentContainerStyle={styles.content}>
          <View style={styles.garage}>
            <SvgImage source={{ uri: brickWall }} style={styles.wall} />
            <SvgImage source={{ uri: mcText3 }} style={styles.name} />
            <VehicleCarousel
              list={shown ?? vehicles}
              selectedVehicle={vehicle?.id}
              onSelect={({ id }) => dispatch(motorAction.stateChange({ selectVehicleId: id }))}
              onPressSelected={() => navigation.navigate('VehicleHome')}
              ownerRow={(each) => (
                <VehicleOwner
                  owner={{ name: each.ownerName ?? '', familyMemberId: each.familyMemberId }}
                  addToFamilyMember={!each.isOwnerAssigned}
                  vehicalObj={each}
                  isNew
                  insidePan
                />
              )}
            />
          </View>
          <SvgImage source={{ uri: elipse36(GROUND) }} style={styles.foot} />
          {vehicle && (
            <Fragment key={vehicle.id}>
              <SyncStatus vehicle={vehicle} modalType={linkType} />
              <VehicleCards vehicle={vehicle} modalType={linkType} />
            </Fragment>
          )}
          <FuelDetail />
        </ScrollView>
      ) : (
        <Loader {...(vehicles ? reloadStatus : dataStatus)} retryFunc={retry} />
      )}
      <AddPolicyMethodModal />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { flexGrow: 1 },
  garage: { gap: 4, paddingTop: 12, paddingBottom: 8, backgroundColor: GROUND },
  wall: { position: 'absolute', top: 0, left: 0, right: 0, aspectRatio: 1.878 },
  name: { alignSelf: 'center', width: '52.5%', aspectRatio: 3.9375 },
  foot: { width: '100%', height: 24, marginTop: -1 },
});
