import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { restructureRCNumber } from '@/common/rules/registration';
import { callTrackEvent } from '@/platform/analytics';
import { logVisit } from '@/platform/events';
import { store } from '@/store';
import { ink } from '@/theme/ink';
import { VehicleImage } from '@/ui/vehicles/VehicleImage';
import { VehicleNameNumber } from '@/ui/vehicles/VehicleNameNumber';
import { Loader } from '../club/Loader';
import { MotorClubHeader } from '../club/MotorClubHeader';
import { logClubClick } from '../events';
import { OwnerRow } from '../owner/OwnerRow';
import { CleanUIThemeButton } from './CleanUIThemeButton';
import { NothingFound } from './NothingFound';
import { PlanDetailCardAlt } from './PlanDetailCardAlt';
import { RcStatusButton } from './RcStatusButton';
import { useVehicleConfirmation } from './useVehicleConfirmation';

/** How long a vehicle drives into the club before it is shown. */
const ARRIVAL = 3_000;

/** Shows the vehicle that was found by its number, and takes it into the club. */
export function VehicleDetails() {
  // A copy: the next look-up takes the vehicle's place in the store.
  const [{ vehicleDetails: vehicle, isVehicleOwnerKnown, isDeletedVehicle }] = useState(
    () => store.getState().motorAddState,
  );
  const [hasArrived, setHasArrived] = useState(false);

  useEffect(() => {
    callTrackEvent('MC_confirm_vehicle_details_page_viewed');
    logVisit('MC_confirmDetailsPage');
  }, []);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setHasArrived(true), ARRIVAL);
      return () => {
        clearTimeout(timer);
        setHasArrived(false);
      };
    }, []),
  );

  return (
    <View role="main" aria-label="Vehicle details" style={styles.page}>
      <MotorClubHeader hasBorder />
      {vehicle ? (
        <FoundVehicle
          vehicle={vehicle}
          isOwnerKnown={isVehicleOwnerKnown || isDeletedVehicle}
          hasArrived={hasArrived}
        />
      ) : hasArrived ? (
        <NothingFound text="Type a vehicle's number first, and it shows up here." />
      ) : (
        <Loader loading hasError={false} />
      )}
    </View>
  );
}

interface FoundVehicleProps {
  vehicle: VehicleRecord;
  isOwnerKnown: boolean;
  /** The sheets stay while the vehicle drives in once more, after a link has led to another page. */
  hasArrived: boolean;
}

function FoundVehicle({ vehicle, isOwnerKnown, hasArrived }: FoundVehicleProps) {
  const navigation = useNavigation();
  const compact = vehicle.rcNumber ?? '';
  // Not the number in the field, which the user may have changed since.
  const rcNumber = restructureRCNumber(compact);
  const { isConfirming, confirm, askOwner, sheets } = useVehicleConfirmation({
    onReply: ({ isVehicleAdded = false }, details) => {
      if (!details) return;
      callTrackEvent('MC_add_vehicle_verify_status', {
        Verify_status: isVehicleAdded,
        Vehicle_owner_name: details.vehicleOwnerName,
        Vehicle_manufacturing: details.manufacturingYear,
        Vehicle_number: compact,
      });
      logClubClick('Proceed', 'MC_confirmDetailsPage', `${rcNumber} owned by ${details.vehicleOwnerName}`);
    },
    onAdded: () => {
      callTrackEvent('MC_add_vehicle_success');
      navigation.navigate('MotorHome');
    },
  });

  const pressConfirm = () => {
    if (isOwnerKnown) {
      confirm(vehicle);
      callTrackEvent('MC_vehicle_auto_verify', { Vehicle_number: compact });
    } else {
      callTrackEvent('MC_add_vehicle_verify_initiate');
      askOwner(vehicle);
    }
    logClubClick('Confirm', 'MC_confirmDetailsPage', `${rcNumber} owned by ${vehicle.ownerName ?? ''}`);
  };

  return (
    <>
      {hasArrived ? (
        <ScrollView contentContainerStyle={styles.content}>
          <VehicleImage uri={vehicle.imageUrl} style={styles.picture} />
          <RcStatusButton isRcActive={vehicle.isRcActive} />
          <VehicleNameNumber {...vehicle} isNew />
          <OwnerRow
            owner={{ name: vehicle.ownerName || 'N/A', familyMemberId: vehicle.familyMemberId }}
            isCenter
            isNew
          />
          <PlanDetailCardAlt details={vehicle} />
          <View style={styles.button}>
            <CleanUIThemeButton title="Confirm" hasRightArrow loading={isConfirming} onPress={pressConfirm} />
          </View>
        </ScrollView>
      ) : (
        <Loader loading hasError={false} />
      )}
      {sheets}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { flexGrow: 1, alignItems: 'center', gap: 16, padding: 16, paddingBottom: 24 },
  picture: { maxWidth: 280 },
  button: { width: '100%', flexGrow: 1, justifyContent: 'flex-end', paddingTop: 8 },
});
