import { useEffect, useState } from 'react';
import type { Id } from '@/api/types/common';
import type { VehicleRecord } from '@/api/types/motorClub';
import { action, useAppDispatch } from '@/store';
import { useAddedVehicles } from '@/store/hooks';
import { sameId } from '@/store/slices/motor';
import { useKnownSelection } from './useKnownSelection';

/** Those that pay toll. */
export const isCar = ({ vehicleType }: VehicleRecord) => vehicleType !== 'TWO_WHEELER';

/**
 * For a page that shows one vehicle: the selected one, which is the same on all pages of the motor club. `given` is the
 * vehicle of the page's route, if that names one; with `isListed` the page leaves some out.
 */
export function useVehicleChoice(given?: Id | null, isListed: (vehicle: VehicleRecord) => boolean = () => true) {
  const dispatch = useAppDispatch();
  const { vehicles: all, selectedId, dataStatus, retry } = useAddedVehicles();
  const vehicles = all?.filter(isListed);

  useKnownSelection(vehicles);
  const [taken, setTaken] = useState<Id>();
  useEffect(() => {
    // A word in a link in place of the number gives NaN.
    if (!given) return;
    dispatch(action.motorAction.stateChange({ selectVehicleId: given }));
    setTaken(given);
  }, [given, dispatch]);

  return {
    /** Undefined until motor data is held. */
    vehicles,
    vehicle: vehicles?.find(({ id }) => sameId(id, selectedId)),
    /** Once the vehicle of the route is selected, if there is one: load nothing for the one before it. */
    isChosen: !given || taken === given,
    select: ({ id }: VehicleRecord) => {
      if (!sameId(id, selectedId)) dispatch(action.motorAction.stateChange({ selectVehicleId: id }));
    },
    dataStatus,
    retry,
  };
}
