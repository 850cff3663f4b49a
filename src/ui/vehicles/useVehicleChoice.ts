import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '@/api/types/common';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { action, store, useAppDispatch } from '@/store';
import { isStale, useAddedVehicles } from '@/store/hooks';
import { useScreenFocus } from '../useScreenFocus';

/** Everything but two-wheelers, which pay no toll. */
export const isCar = ({ vehicleType }: VehicleRecord) => vehicleType !== 'TWO_WHEELER';

type VehicleRoute = RouteProp<Record<string, { vehicleId?: Id } | undefined>>;

/**
 * For a page that shows one vehicle: the vehicle of the route, or else the selected one. The page keeps this vehicle, even
 * if another page selects a different one, until the user chooses another vehicle here or opens the page again. While the
 * page has the focus, its vehicle is the selected one. `isListed` filters the vehicles.
 */
export function useVehicleChoice(isListed: (vehicle: VehicleRecord) => boolean = () => true) {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const { params } = useRoute<VehicleRoute>();
  const { vehicles: all, selectedId, isOutdated, reloadStatus, dataStatus, retry } = useAddedVehicles();

  // A link with a word in place of the number gives NaN.
  const given = params?.vehicleId || undefined;
  const [choice, setChoice] = useState({ params, id: given ?? selectedId });
  const chosenId = choice.params === params ? choice.id : (given ?? selectedId);

  // The vehicle may have been added since the last load.
  const isUnknown = given !== undefined && !all?.some(({ id }) => sameId(id, given));
  const [soughtFor, setSoughtFor] = useState<typeof params>();
  const seek = useEffectEvent(() => {
    const isOld = isStale(store.getState().motorState.lastAllMotorLoaded, 60_000);
    if (all && isOld) dispatch(action.motorAction.stateChange({ lastAllMotorLoaded: 0 }));
    setSoughtFor(params);
  });
  useEffect(() => {
    if (isUnknown) seek();
  }, [isUnknown, params]);
  const [missingFor, setMissingFor] = useState<typeof params>();
  const isAwaited = isUnknown && missingFor !== params && (soughtFor !== params || isOutdated || reloadStatus.hasError);

  const vehicles = isAwaited ? undefined : all?.filter(isListed);
  const inList = (id: Id | null | undefined) => vehicles?.find((each) => sameId(each.id, id));
  const isGone = given !== undefined && vehicles !== undefined && sameId(chosenId, given) && !inList(given);
  const other = inList(selectedId) ?? vehicles?.[0];
  const vehicle = isGone ? undefined : (inList(chosenId) ?? other);
  const vehicleId = vehicle?.id;
  // Later loads don't wait for a vehicle that was missing once.
  if (isGone && missingFor !== params) setMissingFor(params);
  const id = vehicleId ?? chosenId;
  if (choice.params !== params || choice.id !== id) setChoice({ params, id });
  useEffect(() => {
    // A vehicle that was just added may have become the selected one.
    if (isFocused && vehicleId && !sameId(vehicleId, selectedId)) {
      dispatch(action.motorAction.stateChange({ selectVehicleId: vehicleId }));
    }
  }, [isFocused, vehicleId, selectedId, dispatch]);

  const select = ({ id }: VehicleRecord) => setChoice({ params, id });
  return {
    /** Undefined until motor data is held, with the vehicle of the route if that is new. */
    vehicles,
    /** Undefined too when the vehicle of the route isn't there (any more), or is none for this page. */
    vehicle,
    /** For `NoVehicle`: given in that case, if the user has others. */
    toOthers: isGone && other ? () => select(other) : undefined,
    select,
    dataStatus: isAwaited ? { loading: !reloadStatus.hasError, hasError: reloadStatus.hasError } : dataStatus,
    retry,
  };
}
