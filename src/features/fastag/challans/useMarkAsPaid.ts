import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import { sameSession } from '@/common/session';
import { markChallanAsPaidAsyncAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';

/** The user's own word that a fine is paid: the app doesn't learn it from the page on which that is done. */
export function useMarkAsPaid(vehicleId: Id | undefined) {
  const [isMarking, run] = useBusy();
  const markAsPaid = (challanId: Id) =>
    run(async () => {
      if (vehicleId === undefined) return;
      const isCurrent = sameSession();
      // A failure is told by the call itself.
      const reply = await markChallanAsPaidAsyncAction(challanId, vehicleId).catch(() => undefined);
      if (isCurrent() && reply?.status === 200) appNotification('success', 'Challan successfully marked as paid');
    });
  return [isMarking, (challanId: Id) => void markAsPaid(challanId)] as const;
}
