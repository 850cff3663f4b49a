import type { Open } from './shared';

export type FastagRoutes = {
  FastagHome: Open;
  FastagDetails: Open;
  FastagRecharge: Open;
  FastagPaymentSuccess: Open;
  FastagHistory: Open;
  FastagReceipt: Open;
  PucHome: { vehicleId?: number; type?: string } | undefined;
  SearchLocation: Open;
  ChallanHome: { vehicleId?: number; type?: string } | undefined;
  ChallanDetails: { vehicleId?: number; challanId?: number } | undefined;
};
