import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '@/api/types/common';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { action, store, useAppDispatch } from '@/store';
import { isStale, useAddedVehicles } from '@/store/hooks';
import { useScreenFocus } from '../useScreenFocus';

/** Those that pay toll. */
export const isCar = ({ vehicleType }: VehicleRecord) => vehicleType !== 'TWO_WHEELER';

type VehicleRoute = RouteProp<Record<string, { vehicleId?: Id } | undefined>>;

/**
 * For a page that shows one vehicle: that of its route, else the one that is selected when the page opens. It stays the
 * page's own, whatever is selected on other pages, until the user picks another one here or opens the page anew. While
 * the page has the focus, its vehicle is the selected one. With `isListed` the page leaves some out.
 */
export function useVehicleChoice(isListed: (vehicle: VehicleRecord) => boolean = () => true) {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const { params } = useRoute<VehicleRoute>();
  const { vehicles: all, selectedId, isOutdated, reloadStatus, dataStatus, retry } = useAddedVehicles();

  // A word in a link in the place of the number gives NaN.
  const given = params?.vehicleId || undefined;
  const [choice, setChoice] = useState({ params, id: given ?? selectedId });
  const chosenId = choice.params === params ? choice.id : (given ?? selectedId);

  // It may have come since the last load.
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
  const vehicle = inList(chosenId) ?? inList(selectedId) ?? vehicles?.[0];
  const vehicleId = vehicle?.id;
  const isGone = given !== undefined && vehicles !== undefined && !inList(given);
  // Looked for once, it isn't waited for at each later load.
  if (isGone && missingFor !== params) setMissingFor(params);
  const id = vehicleId ?? chosenId;
  if (choice.params !== params || choice.id !== id) setChoice({ params, id });
  useEffect(() => {
    // What was added meanwhile may have become the selected one.
    if (isFocused && vehicleId && !isGone && !sameId(vehicleId, selectedId)) {
      dispatch(action.motorAction.stateChange({ selectVehicleId: vehicleId }));
    }
  }, [isFocused, vehicleId, isGone, selectedId, dispatch]);

  return {
    /** Undefined until motor data is held, with the vehicle of the route if that is new. */
    vehicles,
    vehicle,
    /** The vehicle of the route isn't there (any more), or none for this page, and `vehicle` is another one. */
    isGone,
    select: ({ id }: VehicleRecord) => setChoice({ params, id }),
    dataStatus: isAwaited ? { loading: !reloadStatus.hasError, hasError: reloadStatus.hasError } : dataStatus,
    retry,
  };
}
