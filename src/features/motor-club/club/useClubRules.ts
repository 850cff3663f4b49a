import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { filterFoundVehicles } from '@/common/vehicles';
import type { ReachableParamList } from '@/navigation/routes';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { isStale } from '@/store/hooks';
import { useOverlayOpen } from '@/ui/Overlay';
import { useLeadOn } from '@/ui/useLeadOn';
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

/** Selects the vehicle of a link. Returns the sheet that the vehicle's cards have to open. */
export function useClubLink(vehicles: VehicleRecord[] | undefined, isOutdated: boolean) {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<ReachableParamList, 'MotorHome'>>();
  const { vehicleId, type } = params ?? {};
  // A link with a word in place of the number gives NaN.
  const [served, setServed] = useState<typeof params>();
  const isAsked = Boolean((vehicleId || type) && vehicles?.length) && served !== params;
  const target = isAsked ? vehicles?.find(({ id }) => sameId(id, vehicleId)) : undefined;
  const targetId = target?.id;
  useEffect(() => {
    if (targetId) dispatch(motorAction.stateChange({ selectVehicleId: targetId }));
  }, [targetId, params, dispatch]);

  // The link may be about something that the server has found since the last load.
  const lastLoaded = useAppSelector(({ motorState }) => motorState.lastAllMotorLoaded);
  const [checked, setChecked] = useState<typeof params>();
  const check = useEffectEvent(() => {
    if (isStale(lastLoaded, 60_000)) dispatch(motorAction.stateChange({ lastAllMotorLoaded: 0 }));
    setChecked(params);
  });
  useEffect(() => {
    if (isAsked) check();
  }, [isAsked, params]);
  const isReady = isAsked && checked === params && !isOutdated;

  const apply = useEffectEvent(() => {
    if (target && type === 'addPolicy') openAddPolicy(target);
    if (!vehicleId || target) return;
    // The first one is shown in its place, without a sheet.
    appNotification('error', 'This vehicle is not in your motor club.');
    dispatch(motorAction.stateChange({ selectVehicleId: vehicles?.[0]?.id }));
  });
  useEffect(() => {
    if (!isReady) return;
    apply();
    const end = () => setServed(params);
    const timer = setTimeout(end, LINK_LASTS);
    // A save makes the data old. The link must not be served again after it.
    return () => {
      clearTimeout(timer);
      end();
    };
  }, [isReady, params]);

  return {
    link: isReady && target ? { vehicleId: target.id, type } : undefined,
    /** A vehicle was named, or a sheet is still to come. */
    isLinked: Boolean(vehicleId || (type && served !== params)),
  };
}
