import { useState } from 'react';
import { appNotification } from '@/api/appNotification';
import type { ConfirmedVehicle, VehicleRecord } from '@/api/types/motorClub';
import { confirmVehicleAsyncAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';
import type { OwnerDetails } from './VehicleConfirmModal';

/** Asks the server to take a found vehicle into the club, and tells what went wrong. */
export function useVehicleConfirmation() {
  const [loading, run] = useBusy();
  const [error, setError] = useState('');

  const fail = (message: string) => {
    setError(message);
    appNotification('error', message);
  };

  /** `onReply` hears whether the vehicle was added; nothing comes after a failure. */
  const confirm = (
    vehicle: VehicleRecord,
    details: OwnerDetails | undefined,
    onReply: (reply: ConfirmedVehicle) => void,
  ) =>
    run(async () => {
      const { rcNumber, id: vehicleId } = vehicle;
      if (!rcNumber) return;
      setError('');
      const reply = await confirmVehicleAsyncAction({ rcNumber, vehicleId, ...details }).catch(() => undefined);
      if (!reply) return fail('Something went wrong!');
      const confirmed = reply.data.data ?? {};
      if (!confirmed.isVehicleAdded) fail('Vehicle details mismatch, re-enter correct details');
      onReply(confirmed);
    });

  return { confirmStatus: { loading, error }, confirm, forgetError: () => setError('') };
}
