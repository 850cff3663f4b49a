import { appNotification } from '@/api/appNotification';
import type { VehicleRecord } from '@/api/types/motorClub';
import { markVehiclesSeenAsyncAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';

/** Marks new vehicles as seen, then calls `goOn`. */
export function useMarkSeen() {
  const [isMarking, run] = useBusy();
  const markSeen = (vehicles: VehicleRecord[], goOn: () => void) =>
    void run(() => markVehiclesSeenAsyncAction(vehicles.map(({ id }) => id)).catch(() => undefined), {
      show: (reply) => reply || appNotification('error', 'Something went wrong!'),
      lead: (reply) => reply && goOn(),
    });
  return [isMarking, markSeen] as const;
}
