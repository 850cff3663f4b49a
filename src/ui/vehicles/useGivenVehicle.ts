import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '@/api/types/common';
import { filterAddedVehicals } from '@/common/vehicles';
import { action, store, useAppDispatch } from '@/store';
import { isStale } from '@/store/hooks';
import { sameId } from '@/store/slices/motor';

/**
 * Selects the vehicle that a route names, and tells whether that is done. It may have come since the last load: then all are
 * loaded anew.
 */
export function useGivenVehicle(given: Id | null | undefined) {
  const dispatch = useAppDispatch();
  const [taken, setTaken] = useState<Id>();
  const select = useEffectEvent((id: Id) => {
    const { vehicleDetailsResponse, lastAllMotorLoaded } = store.getState().motorState;
    const isHeld = filterAddedVehicals(vehicleDetailsResponse?.vehicleDetailsList)?.some((each) => sameId(each.id, id));
    const isLate = !isHeld && isStale(lastAllMotorLoaded, 60_000);
    dispatch(action.motorAction.stateChange({ selectVehicleId: id, lastAllMotorLoaded: isLate ? 0 : undefined }));
    setTaken(id);
  });
  useEffect(() => {
    // A word in a link in place of the number gives NaN.
    if (given) select(given);
  }, [given]);
  return !given || taken === given;
}
