import type { FastagPaymentRecord, PaymentStatusRecord } from '@/common/records/payments';
import type { Id } from '@/common/records/values';

/** Without a vehicle the page shows the selected one. */
type Vehicle = { vehicleId?: Id };

export type FastagRoutes = {
  FastagHome: Vehicle | undefined;
  FastagDetails: Vehicle | undefined;
  FastagRecharge: Vehicle | undefined;
  /** Opened by the checkout with each final status, not only a success. */
  FastagPaymentSuccess: { response: PaymentStatusRecord; vehicleId: Id | undefined };
  FastagHistory: Vehicle | undefined;
  FastagReceipt: {
    response: PaymentStatusRecord;
    /** Straight from a recharge: back leads to the motor club. */
    paymentSuccess: boolean;
    /** The payment that was chosen from the history. */
    data?: FastagPaymentRecord;
  };
  /** With `type` "reminder" its reminders open at once. */
  PucHome: (Vehicle & { type?: string }) | undefined;
  SearchLocation: undefined;
  ChallanHome: (Vehicle & { type?: string }) | undefined;
  ChallanDetails: (Vehicle & { challanId?: Id }) | undefined;
};
