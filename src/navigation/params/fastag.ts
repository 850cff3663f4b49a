import type { FastagPaymentRecord, PaymentStatusRecord } from '@/common/records/payments';
import type { Id } from '@/common/records/values';

/**
 * Without a vehicle, as `{}`, the selected one is meant. Nothing at all would only lead back to such a page where it is open
 * beneath, and to the vehicle that it had.
 */
type Vehicle = { vehicleId?: Id };

export type FastagRoutes = {
  FastagHome: Vehicle;
  FastagDetails: Vehicle;
  FastagRecharge: Vehicle;
  /** Opened by the checkout with each final status, not only a success. */
  FastagPaymentSuccess: { response: PaymentStatusRecord; vehicleId: Id | undefined };
  FastagHistory: Vehicle;
  FastagReceipt: {
    response: PaymentStatusRecord;
    /** Straight from a recharge: back leads to the motor club. */
    paymentSuccess: boolean;
    /** The payment that was chosen from the history. */
    data?: FastagPaymentRecord;
  };
  /** With `type` "reminder" its reminders open at once. */
  PucHome: Vehicle & { type?: string };
  SearchLocation: undefined;
  ChallanHome: Vehicle & { type?: string };
  ChallanDetails: Vehicle & { challanId?: Id };
};
