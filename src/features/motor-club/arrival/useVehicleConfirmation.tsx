import { useState } from 'react';
import { appNotification } from '@/api/appNotification';
import type { ConfirmedVehicle, VehicleRecord } from '@/api/types/motorClub';
import { confirmVehicleAsyncAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';
import { ConfirmationModal } from './ConfirmationModal';
import { type OwnerDetails, VehicleConfirmModal } from './VehicleConfirmModal';

interface Steps {
  /** After every answer of the server, a refusal too. */
  onReply?: (reply: ConfirmedVehicle, details?: OwnerDetails) => void;
  /** The user has read that the vehicle is in the club. It is given if its owner was asked for. */
  onAdded: (vehicle?: VehicleRecord) => void;
  /** The user has closed the question for the owner. */
  onCancel?: () => void;
}

/** Takes a found vehicle into the club, at once by `confirm` or by `askOwner` after its owner's name and year. */
export function useVehicleConfirmation({ onReply, onAdded, onCancel }: Steps) {
  /** Stays when the sheet is closed: the vehicle may be on its way into the club, and the user has to hear of it. */
  const [asked, setAsked] = useState<VehicleRecord>();
  const [isAsking, setIsAsking] = useState(false);
  const [added, setAdded] = useState<VehicleRecord>();
  const [error, setError] = useState('');
  const [loading, run] = useBusy(asked?.rcNumber);

  const confirm = (vehicle: VehicleRecord, details?: OwnerDetails) => {
    const { rcNumber, id: vehicleId } = vehicle;
    if (!rcNumber) return;
    setError('');
    const send = async () => {
      const reply = await confirmVehicleAsyncAction({ rcNumber, vehicleId, ...details }).catch(() => undefined);
      const confirmed = reply?.data.data ?? {};
      if (reply) onReply?.(confirmed, details);
      if (confirmed.isVehicleAdded) return { taken: confirmed.vehicleDetails ?? vehicle };
      return { failure: reply ? 'Vehicle details mismatch, re-enter correct details' : 'Something went wrong!' };
    };
    void run(send, {
      show: ({ taken, failure }) => {
        if (failure) {
          setError(failure);
          appNotification('error', failure);
        } else {
          setIsAsking(false);
          setAdded(taken);
        }
      },
    });
  };

  const askOwner = (vehicle: VehicleRecord) => {
    setAsked(vehicle);
    setIsAsking(true);
    setError('');
  };

  const sheets = (
    <>
      <VehicleConfirmModal
        open={isAsking}
        confirmStatus={{ loading, error }}
        onProceed={(details) => asked && confirm(asked, details)}
        onClose={() => {
          setIsAsking(false);
          onCancel?.();
        }}
      />
      <ConfirmationModal
        open={added !== undefined}
        vehicalDetails={added}
        rcNumber={added?.rcNumber}
        onContinue={() => {
          setAdded(undefined);
          onAdded(asked);
        }}
      />
    </>
  );
  return { isConfirming: loading, confirm, askOwner, sheets };
}
