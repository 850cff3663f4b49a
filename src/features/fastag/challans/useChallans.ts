import type { VehicleRecord } from '@/api/types/motorClub';
import { useMotorVehicleChallanDataHook } from '@/store/hooks';

/** The fines of one vehicle. They load if the store doesn't have them yet; an empty list counts as loaded. */
export function useChallans(vehicle: VehicleRecord | undefined) {
  const [{ data, loading, reloadStatus }, check] = useMotorVehicleChallanDataHook(vehicle?.id);
  const all = data?.challanDetails ?? [];
  return {
    isHeld: Boolean(data),
    all,
    pending: all.filter(({ isChallanPaid }) => !isChallanPaid),
    paid: all.filter(({ isChallanPaid }) => isChallanPaid),
    offences: data?.rtoOffenseDetails?.offenceDetails ?? [],
    lastChecked: data?.lastChallanCheckDate,
    /** They are asked for again, behind those that are held. */
    isChecking: reloadStatus.loading,
    /** In the place of the fines, while none are held. An answer without fines isn't one that says there are none. */
    dataStatus: { loading, hasError: !loading },
    check: () => void check(),
  };
}
