import { useState } from 'react';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { action, useAppDispatch } from '@/store';
import { useMarkSeen } from '../arrival/useMarkSeen';
import { useVehicleConfirmation } from '../arrival/useVehicleConfirmation';
import { logClubClick } from '../events';

const { motorAddAction } = action;

/**
 * Takes a vehicle that was found for the user into the club: at once, or after its owner's name and year. The sheets stand
 * beside the vehicle's card, which changes as soon as the vehicle is there.
 */
export function useAddNow(openClub: () => void) {
  const dispatch = useAppDispatch();
  const [vehicle, setVehicle] = useState<VehicleRecord>();
  const [isMarking, markSeen] = useMarkSeen();
  const reset = () => dispatch(motorAddAction.reset());
  const finish = () => {
    reset();
    openClub();
  };
  const { askOwner, sheets } = useVehicleConfirmation({
    onReply: ({ isVehicleAdded, vehicleDetails: added }) => {
      if (!isVehicleAdded) return;
      logClubClick('Proceed', 'MC_confirmDetailsPage', `${added?.rcNumber ?? ''} owned by ${added?.ownerName ?? ''}`);
    },
    onAdded: finish,
    onCancel: reset,
  });

  const addNow = (found: VehicleRecord) => {
    const { rcNumber, confirmVehicleDetailsRequired } = found;
    if (isMarking || !rcNumber) return;
    setVehicle(found);
    dispatch(
      motorAddAction.stateChange({
        rcNumber,
        vehicleDetails: found,
        addType: confirmVehicleDetailsRequired ? 'needsReview' : 'found',
      }),
    );
    if (confirmVehicleDetailsRequired) return askOwner(found);
    markSeen([found], finish);
  };

  /** Whether this vehicle is being added. */
  const isAdding = ({ id }: VehicleRecord) => isMarking && sameId(id, vehicle?.id);
  return { addNow, isAdding, sheets };
}
