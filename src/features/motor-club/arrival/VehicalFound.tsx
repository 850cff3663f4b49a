import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { filterAddedVehicals, filterFoundVehicles } from '@/common/vehicles';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { setFoundVehiclesInAddFlow } from '@/store/actions';
import { useGetAllMotorDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';
import { PageFoot } from '@/ui/PageFoot';
import { TextComponent } from '@/ui/TextComponent';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { VehicleCarousel } from '@/ui/vehicles/VehicleCarousel';
import { VehicleNumberComponent } from '@/ui/vehicles/VehicleNumberComponent';
import { VehicleThumbStrip } from '@/ui/vehicles/VehicleThumbStrip';
import { MotorClubHeader } from '../club/MotorClubHeader';
import { OwnerRow } from '../owner/OwnerRow';
import { NothingFound } from './NothingFound';
import { RcStatusButton } from './RcStatusButton';
import { ReviewMotorVehicleModal } from './ReviewMotorVehicleModal';
import { useMarkSeen } from './useMarkSeen';
import { useVehicleConfirmation } from './useVehicleConfirmation';

const { motorAddAction } = action;

const Arrow = drawing(arrowRight('#FFFFFF'));
const MOST = 10;

/** The vehicles that were found for the user: the new ones to look at, then one by one those to be confirmed. */
export function VehicalFound() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const [{ data, loading, hasError }, reload] = useGetAllMotorDataHook();
  const { vehiclesList, addType, vehicleDetails } = useAppSelector(({ motorAddState }) => motorAddState);
  const [isMarking, markSeen] = useMarkSeen();
  const [isReviewing, setIsReviewing] = useState(false);

  const { confirmedNewVehicleList = [], inReviewVehicleList = [] } = filterFoundVehicles(vehiclesList);
  const isNews = addType === 'found';
  const shown = isNews ? confirmedNewVehicleList : addType === 'needsReview' ? inReviewVehicleList : [];
  const selected = shown.find(({ id }) => sameId(id, vehicleDetails?.id)) ?? shown[0];

  useEffect(() => {
    callTrackEvent('MC_no_of_vehicles_found_page_viewed');
  }, []);
  // Each visit begins with the vehicles that are new by now. A load adds to them until the user has chosen one.
  useEffect(() => {
    if (isFocused) setFoundVehiclesInAddFlow();
  }, [isFocused]);
  const held = data.vehicleDetailsResponse?.vehicleDetailsList;
  const isUntouched = isFocused && !vehicleDetails;
  useEffect(() => {
    if (isUntouched) setFoundVehiclesInAddFlow();
  }, [isUntouched, held]);

  const select = (vehicle: VehicleRecord) =>
    dispatch(motorAddAction.stateChange({ rcNumber: vehicle.rcNumber, vehicleDetails: vehicle }));

  const openClub = () => {
    setIsReviewing(false);
    navigation.navigate('MotorHome');
    dispatch(motorAddAction.reset());
  };

  /** The user may have chosen another vehicle while the last one was added. */
  const goOn = (done = selected) => {
    const [next, ...others] = inReviewVehicleList.filter(({ id }) => !sameId(id, done?.id));
    if (!next) return openClub();
    dispatch(motorAddAction.stateChange({ vehiclesList: [next, ...others], addType: 'needsReview' }));
    select(next);
    if (isNews) setIsReviewing(true);
  };

  const { askOwner, sheets } = useVehicleConfirmation({
    onAdded: (vehicle) => {
      goOn(vehicle);
      callTrackEvent('MC_add_vehicle_success');
    },
    onCancel: () => !isReviewing && openClub(),
  });

  const askForOwner = () => {
    callTrackEvent('MC_vehicle_under_review', { Vehicle_count: shown.length });
    if ((filterAddedVehicals(vehiclesList)?.length ?? 0) >= MOST) {
      appNotification('error', `Can not add more than ${MOST} vehicles`);
    } else if (selected) {
      askOwner(selected);
    }
  };

  const press = () => {
    if (!selected) return openClub();
    if (!isNews) return askForOwner();
    callTrackEvent('MC_vehicle_auto_addition', { Vehicle_count: shown.length });
    markSeen(shown, goOn);
  };

  const title = `${shown.length} vehicle${shown.length > 1 ? 's' : ''} found`;
  const isWaiting = !held && vehiclesList.length === 0 && (loading || hasError);
  const button =
    selected && !isNews ? 'Add to Motor Club' : inReviewVehicleList.length ? 'Continue' : 'Go to Motor Club';

  return (
    <View style={styles.page}>
      <MotorClubHeader />
      {isWaiting ? (
        <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={reload} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <View>
            <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
              {title}
            </TextComponent>
            {selected && (
              <TextComponent variant="DMSansMedium16" style={styles.text}>
                {isNews ? '& added to Motor club' : '& needs you attentions'}
              </TextComponent>
            )}
          </View>
          {selected ? (
            <>
              <VehicleCarousel list={shown} selectedVehicle={selected.id} onSelect={select} />
              <View style={styles.panel}>
                <RcStatusButton isRcActive={selected.isRcActive} />
                <TextComponent variant="DMSansBold20" numberOfLines={1} style={styles.title}>
                  {getVehicleDisplayName(selected)}
                </TextComponent>
                <VehicleNumberComponent value={selected.rcNumber} isNew center />
                <OwnerRow
                  owner={{ name: selected.ownerName || 'N/A', familyMemberId: selected.familyMemberId }}
                  isCenter
                  isNew
                />
              </View>
              <VehicleThumbStrip list={shown} selectedVehicle={selected.id} onPress={select} />
            </>
          ) : (
            <NothingFound text="Vehicles that we find for you wait here until you have seen them." />
          )}
        </ScrollView>
      )}
      {!isWaiting && (
        <PageFoot>
          <PrimaryButton title={button} ImageComponent={Arrow} loading={isMarking} onPress={press} />
        </PageFoot>
      )}

      <ReviewMotorVehicleModal
        open={isReviewing}
        vehicleList={shown}
        vehicleDetails={selected}
        onChange={select}
        onProceed={askForOwner}
        onClose={openClub}
      />
      {sheets}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { flexGrow: 1, gap: 16, paddingVertical: 16 },
  title: { color: ink.text, textAlign: 'center' },
  text: { color: '#374257', textAlign: 'center' },
  panel: {
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
});
