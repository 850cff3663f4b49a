import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { filterFoundVehicles } from '@/common/vehicles';
import { useOpening } from '@/navigation/opening';
import type { ReachableParamList } from '@/navigation/routes';
import { action, store, useAppDispatch, useAppSelector } from '@/store';
import { isStale } from '@/store/hooks';
import { useOverlayOpen } from '@/ui/Overlay';
import { useLeadOn } from '@/ui/useLeadOn';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { openAddPolicy, useAddPolicyFlow } from '../policies/addFlow';

const { motorAction } = action;

/** In milliseconds, for a link's request. If it stayed, every swipe would lead back to the link's vehicle. */
const LINK_LASTS = 1_000;

/** Opens the home when the user has no vehicle. */
export function useWayHome(vehicles: VehicleRecord[] | undefined) {
  const navigation = useNavigation();
  const lastLoaded = useAppSelector(({ motorState }) => motorState.lastAllMotorLoaded);
  useLeadOn(vehicles?.length === 0 && lastLoaded, () => {
    // Data saved on another day may be out of date: then the running load decides.
    if (!isStale(lastLoaded, 60_000)) navigation.navigate('Dashboard', { screen: 'DashboardHome' });
  });
}

/**
 * Leads once to vehicles that were found for the user: at the opening, or as soon as no sheet and no screen covers the club.
 * With `isLinked` a link has asked for something else.
 */
export function useFoundVehicles(isLinked: boolean) {
  const navigation = useNavigation();
  const isAddingPolicy = Boolean(useAddPolicyFlow());
  const isSheetOpen = useOverlayOpen() || isAddingPolicy;
  const list = useAppSelector(({ motorState }) => motorState.vehicleDetailsResponse?.vehicleDetailsList);
  const { confirmedNewVehicleList, inReviewVehicleList } = filterFoundVehicles(list);
  const shown = useRef(new Set<string>());
  const found = confirmedNewVehicleList?.map(({ id }) => id).join() ?? '';

  useLeadOn(!isSheetOpen && !isLinked && found, () => {
    const ids = found.split(',');
    const hasNews = ids.some((id) => !shown.current.has(id));
    shown.current = new Set(ids);
    if (hasNews) navigation.navigate('VehicalFoundScreen');
  });

  return inReviewVehicleList?.length ?? 0;
}

/**
 * Selects the vehicle of a link, and returns the sheet that the vehicle's cards have to open. If newer data has to come
 * first, the link waits for it, and for the user to be in the club. It is over once another vehicle is selected.
 */
export function useClubLink(vehicles: VehicleRecord[] | undefined, isOutdated: boolean) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const opening = useOpening();
  const { params } = useRoute<RouteProp<ReachableParamList, 'MotorHome'>>();
  const { vehicleId, type } = params ?? {};
  const selectedId = useAppSelector(({ motorState }) => motorState.selectVehicleId);
  const lastLoaded = useAppSelector(({ motorState }) => motorState.lastAllMotorLoaded);
  const target = vehicles?.find(({ id }) => sameId(id, vehicleId));

  const [served, setServed] = useState<typeof opening>();
  // A link with a word in place of the number gives NaN.
  const isAsked = Boolean((vehicleId || type) && vehicles?.length) && isFocused && served !== opening;

  /** The vehicle that was selected when the link came. */
  const [begun, setBegun] = useState<{ opening: typeof opening; selectedId: typeof selectedId }>();
  const hasBegun = begun?.opening === opening;
  const begin = useEffectEvent(() => {
    // The link may be about something that the server has found since the last load.
    if (isStale(lastLoaded, 60_000)) dispatch(motorAction.stateChange({ lastAllMotorLoaded: 0 }));
    if (target) dispatch(motorAction.stateChange({ selectVehicleId: target.id }));
    setBegun({ opening, selectedId: store.getState().motorState.selectVehicleId });
  });
  useEffect(() => {
    if (isAsked && !hasBegun) begin();
  }, [isAsked, hasBegun]);

  const isOver = hasBegun && !sameId(selectedId, begun?.selectedId) && !sameId(selectedId, vehicleId);
  const end = useEffectEvent(() => {
    setServed(opening);
    setBegun({ opening, selectedId });
    // The page is about this one now, so the same link again is about another one.
    navigation.setParams({ vehicleId: Number(selectedId), type: undefined } as never);
  });
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  // After a failed load it isn't known whether a vehicle that isn't held is there.
  const isReady = isAsked && hasBegun && !isOver && (target ? !isOutdated : lastLoaded > 0);
  const apply = useEffectEvent(() => {
    if (target) {
      dispatch(motorAction.stateChange({ selectVehicleId: target.id }));
      if (type === 'addPolicy') openAddPolicy(target);
    } else if (vehicleId) {
      // The first one is shown in its place, without a sheet.
      appNotification('error', 'This vehicle is not in your motor club.');
      dispatch(motorAction.stateChange({ selectVehicleId: vehicles?.[0]?.id }));
    }
  });
  useEffect(() => {
    if (!isReady) return;
    apply();
    const finish = () => setServed(opening);
    const timer = setTimeout(finish, LINK_LASTS);
    // A save makes the data old. The link must not be served again after it.
    return () => {
      clearTimeout(timer);
      finish();
    };
  }, [isReady, opening]);

  return {
    link: isReady && target ? { vehicleId: target.id, type } : undefined,
    /** A vehicle was named, or a sheet is still to come. */
    isLinked: Boolean(vehicleId || (type && served !== opening)),
  };
}
