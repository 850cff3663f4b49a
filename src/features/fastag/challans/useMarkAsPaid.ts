import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import { markChallanAsPaidAsyncAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';

/** The user marks a fine as paid, because the page of the traffic police doesn't report back. */
export function useMarkAsPaid(vehicleId: Id | undefined) {
  const [isMarking, run] = useBusy();
  const mark = async (challanId: Id, ofVehicle: Id) => {
    const { status } = await markChallanAsPaidAsyncAction(challanId, ofVehicle);
    if (status === 200) appNotification('success', 'Challan successfully marked as paid');
  };
  const markAsPaid = (challanId: Id) => {
    if (vehicleId !== undefined) void run(() => mark(challanId, vehicleId));
  };
  return [isMarking, markAsPaid] as const;
}
