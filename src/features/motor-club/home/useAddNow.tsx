import { useState } from 'react';
import { appNotification } from '@/api/appNotification';
import type { VehicleRecord } from '@/api/types/motorClub';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { markVehiclesSeenAsyncAction } from '@/store/actions';
import { sameId } from '@/store/slices/motor';
import { useBusy } from '@/ui/useBusy';
import { ConfirmationModal } from '../arrival/ConfirmationModal';
import { useVehicleConfirmation } from '../arrival/useVehicleConfirmation';
import { VehicleConfirmModal } from '../arrival/VehicleConfirmModal';
import { tellClubClick } from '../events';

const { motorAddAction } = action;

/**
 * Takes a vehicle that was found for the user into the club: at once, or after its owner's name and year. The sheets stand
 * beside the vehicle's card, which changes as soon as the vehicle is there.
 */
export function useAddNow(afterwards: () => void) {
  const dispatch = useAppDispatch();
  const [vehicle, setVehicle] = useState<VehicleRecord>();
  const [openSheet, setOpenSheet] = useState<'owner' | 'added'>();
  const [isMarking, run] = useBusy();
  const { confirmStatus, confirm, forgetError } = useVehicleConfirmation();
  const added = useAppSelector(({ motorAddState }) => motorAddState.addedVehicalDetails?.vehicleDetails);

  const close = () => {
    dispatch(motorAddAction.reset());
    setOpenSheet(undefined);
    forgetError();
  };

  const addNow = (found: VehicleRecord) => {
    const { id, rcNumber, confirmVehicleDetailsRequired } = found;
    if (isMarking || !rcNumber) return;
    setVehicle(found);
    dispatch(
      motorAddAction.stateChange({
        rcNumber,
        vehicleDetails: found,
        addType: confirmVehicleDetailsRequired ? 'needsReview' : 'found',
      }),
    );
    if (confirmVehicleDetailsRequired) return setOpenSheet('owner');
    void run(async () => {
      const reply = await markVehiclesSeenAsyncAction([id]).catch(() => undefined);
      if (!reply) return appNotification('error', 'Something went wrong!');
      dispatch(motorAddAction.reset());
      afterwards();
    });
  };

  const sheets = (
    <>
      <VehicleConfirmModal
        open={openSheet === 'owner'}
        confirmStatus={confirmStatus}
        onClose={close}
        onProceed={(details) =>
          vehicle &&
          void confirm(vehicle, details, ({ isVehicleAdded, vehicleDetails }) => {
            if (!isVehicleAdded) return;
            setOpenSheet('added');
            tellClubClick(
              'Proceed',
              'MC_confirmDetailsPage',
              `${vehicle.rcNumber} owned by ${vehicleDetails?.ownerName ?? ''}`,
            );
          })
        }
      />
      <ConfirmationModal
        open={openSheet === 'added'}
        vehicalDetails={added}
        rcNumber={vehicle?.rcNumber}
        onContinue={() => {
          close();
          afterwards();
        }}
      />
    </>
  );

  /** Whether this vehicle is on its way in. */
  const isAdding = ({ id }: VehicleRecord) => isMarking && sameId(id, vehicle?.id);
  return { addNow, isAdding, sheets };
}
