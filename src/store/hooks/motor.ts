import { useEffect } from 'react';
import type { Id } from '@/api/types/common';
import { sameId } from '@/common/ids';
import { filterAddedVehicals } from '@/common/vehicles';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '..';
import {
  fetchNewVehicleChallanAsyncAction,
  fetchVehicleChallanAsyncAction,
  fetchVehicleFastTagAsyncAction,
  getAllMotorDetailsAsyncAction,
  getAvailableFuelDataMonthsAsyncAction,
  getFuelPricesAsyncAction,
  getMotorCarouselDataAsyncAction,
  refreshVehicleAsyncAction,
} from '../actions/motor';
import { isStale } from '../stale';
import { useDataHook, useLoadStatus } from './dataHook';

export const useGetAllMotorDataHook = () =>
  useDataHook({
    read: ({ motorState }) => ({
      vehicleDetailsResponse: motorState.vehicleDetailsResponse,
      challansResponse: motorState.challansResponse,
      vehiclePolicyDetailsResponse: motorState.vehiclePolicyDetailsResponse,
      fastagDetailsResponse: motorState.fastagDetailsResponse,
      alertConfigs: motorState.alertConfigs,
    }),
    slice: 'motorState',
    stamp: 'lastAllMotorLoaded',
    interval: 60_000,
    load: getAllMotorDetailsAsyncAction,
  });

export const useMotorCarouselDataHook = () =>
  useDataHook({
    read: ({ motorState }) => motorState.carouselData,
    slice: 'motorState',
    stamp: 'lastCarouselDataLoaded',
    interval: 60_000,
    load: getMotorCarouselDataAsyncAction,
  });

/** Unlike in the other hooks, the reload function does nothing while the months are fresh. */
export function useAvailableFuelDataMonthsHook() {
  const data = useAppSelector(({ fuelState }) => fuelState.availableMonths) ?? [];
  const lastLoaded = useAppSelector(({ fuelState }) => fuelState.lastAvailableMonthsLoaded);
  const { status, settle, track } = useLoadStatus(data.length > 0);

  const run = async () => (isStale(lastLoaded, 600_000) ? track(getAvailableFuelDataMonthsAsyncAction) : settle());

  useEffect(() => {
    void run();
  }, [lastLoaded]);

  return [{ ...status, data, lastLoaded }, run] as const;
}

/** The prices of a month at the place where the user is. */
export function useFuelPricesDataHook(month: string | number | null | undefined) {
  const data = useAppSelector(({ fuelState }) => fuelState);
  const lat = useAppSelector(({ location }) => location.latitude);
  const lng = useAppSelector(({ location }) => location.longitude);
  // The prices in the store may belong to another month or place.
  const { status, settle, track } = useLoadStatus(false);

  async function run() {
    if (!month) return settle();
    callTrackEvent('MC_Fuel_price_set_location', { Set_location: lat === 0 ? 0 : lng });
    await track(() => getFuelPricesAsyncAction({ lat, lng, month }));
  }

  useEffect(() => {
    void run();
  }, [month, lat, lng]);

  return [{ ...status, data }, run] as const;
}

/** Loads one vehicle's record when none is held, and whenever the reload function is called. */
function useVehicleEntry<Entry>(vehicleId: Id | null | undefined, entry: Entry, load: () => Promise<unknown>) {
  const { status, settle, track } = useLoadStatus(!!entry);

  const run = async (forced: boolean) => (vehicleId && (forced || !entry) ? track(load) : settle());

  useEffect(() => {
    void run(false);
  }, [entry, vehicleId]);

  return [{ ...status, data: entry }, () => run(true)] as const;
}

const useVehicleId = (given: Id | null | undefined) => {
  const selected = useAppSelector(({ motorState }) => motorState.selectVehicleId);
  return given || selected;
};

export function useFastTagDataHook(given?: Id | null) {
  const vehicleId = useVehicleId(given);
  const entry = useAppSelector(({ motorState }) =>
    motorState.fastagDetailsResponse?.find((each) => sameId(each.vehicleId, vehicleId)),
  );
  return useVehicleEntry(vehicleId, entry, () => fetchVehicleFastTagAsyncAction(given));
}

export function useMotorVehicleDataHook(given?: Id | null) {
  const vehicleId = useVehicleId(given);
  const entry = useAppSelector(({ motorState }) =>
    motorState.vehicleDetailsResponse?.vehicleDetailsList?.find((each) => sameId(each.id, vehicleId)),
  );
  return useVehicleEntry(vehicleId, entry, () => refreshVehicleAsyncAction(given));
}

const useChallans = (vehicleId: Id | null | undefined) =>
  useAppSelector(({ motorState }) =>
    motorState.challansResponse?.allVehicleChallanDetails?.find((each) => sameId(each.vehicleId, vehicleId)),
  );

export function useMotorVehicleChallanDataHook(given?: Id | null) {
  const vehicleId = useVehicleId(given);
  return useVehicleEntry(vehicleId, useChallans(vehicleId), () => fetchVehicleChallanAsyncAction(given));
}

/** Asks for the challans of a vehicle that has none yet; never while some are held. */
export function useNewMotorVehicleChallanDataHook(enabled?: boolean, vehicleId?: Id | null) {
  const entry = useChallans(vehicleId);
  const { status, settle, track } = useLoadStatus(!!entry);

  const run = async (forced: boolean) =>
    (forced || enabled) && !entry ? track(() => fetchNewVehicleChallanAsyncAction(vehicleId)) : settle();

  useEffect(() => {
    void run(false);
  }, [entry, vehicleId, enabled]);

  return [{ ...status, data: entry }, () => run(true)] as const;
}

/**
 * The vehicles that the motor club shows, and the selected one. To select, dispatch
 * `motorAction.stateChange({ selectVehicleId })`.
 */
export function useAddedVehicles() {
  const [{ data, loading, hasError, lastLoaded, reloadStatus }, retry] = useGetAllMotorDataHook();
  const selectedId = useAppSelector(({ motorState }) => motorState.selectVehicleId);
  const { vehicleDetailsResponse: held } = data;
  const vehicles = held ? (filterAddedVehicals(held.vehicleDetailsList) ?? []) : undefined;
  return {
    /** Undefined until motor data is held, empty when the user has no vehicle. */
    vehicles,
    /**
     * As stored: null while nothing is selected. A screen that lists only some vehicles looks for it in its own list.
     */
    selectedId,
    /** The first vehicle while nothing is selected; undefined when the selected one isn't there (any more). */
    selected: selectedId ? vehicles?.find(({ id }) => sameId(id, selectedId)) : vehicles?.[0],
    /** For `DataFetchingCard`: both are false as soon as motor data is held. */
    dataStatus: { loading, hasError },
    /** The same for a load behind data that stays drawn. */
    reloadStatus,
    /** Newer vehicles were asked for, and may still come. */
    isOutdated: lastLoaded === 0 && !reloadStatus.hasError,
    retry: () => void retry(),
  };
}
