import type { Id } from '@/api/types/common';
import type { VehicleRecord } from '@/api/types/motorClub';
import { action, useAppDispatch } from '@/store';
import { useAddedVehicles } from '@/store/hooks';
import { sameId } from '@/store/slices/motor';
import { useGivenVehicle } from './useGivenVehicle';
import { useKnownSelection } from './useKnownSelection';

/** Those that pay toll. */
export const isCar = ({ vehicleType }: VehicleRecord) => vehicleType !== 'TWO_WHEELER';

/**
 * For a page that shows one vehicle: the selected one, which is the same on all pages of the motor club. `given` is the
 * vehicle of the page's route, if that names one; with `isListed` the page leaves some out.
 */
export function useVehicleChoice(given?: Id | null, isListed: (vehicle: VehicleRecord) => boolean = () => true) {
  const dispatch = useAppDispatch();
  const { vehicles: all, selectedId, isOutdated, dataStatus, retry } = useAddedVehicles();
  const vehicles = all?.filter(isListed);
  const vehicle = vehicles?.find(({ id }) => sameId(id, selectedId));

  const isChosen = useGivenVehicle(given);
  const isAwaited = Boolean(given) && isOutdated && !vehicle;
  useKnownSelection(vehicles, isAwaited || !isChosen);

  return {
    /** Undefined until motor data is held, with the vehicle of the route if that is new. */
    vehicles: isAwaited ? undefined : vehicles,
    vehicle,
    /** Once the vehicle of the route is selected, if there is one: load nothing for the one before it. */
    isChosen,
    select: ({ id }: VehicleRecord) => {
      if (!sameId(id, selectedId)) dispatch(action.motorAction.stateChange({ selectVehicleId: id }));
    },
    dataStatus: isAwaited ? { loading: true, hasError: false } : dataStatus,
    retry,
  };
}
