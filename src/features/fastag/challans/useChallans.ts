import type { VehicleRecord } from '@/api/types/motorClub';
import { useMotorVehicleChallanDataHook } from '@/store/hooks';

/** The fines of one vehicle. They load by themselves while none are held, which is not the same as none. */
export function useChallans(vehicle: VehicleRecord | undefined) {
  const [{ data, loading, hasError, isFirstTime }, check] = useMotorVehicleChallanDataHook(vehicle?.id);
  const all = data?.challanDetails ?? [];
  // An answer without fines isn't one that says there are none.
  const hasFailed = hasError || !(loading || isFirstTime);
  return {
    isHeld: Boolean(data),
    all,
    pending: all.filter(({ isChallanPaid }) => !isChallanPaid),
    paid: all.filter(({ isChallanPaid }) => isChallanPaid),
    offences: data?.rtoOffenseDetails?.offenceDetails ?? [],
    lastChecked: data?.lastChallanCheckDate,
    /** Of a check too, behind fines that are held. */
    isLoading: loading,
    /** In the place of the fines, while none are held. */
    dataStatus: { loading: !hasFailed, hasError: hasFailed },
    check: () => void check(),
  };
}
