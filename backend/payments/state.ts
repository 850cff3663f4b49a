import type { BillerAccount } from './accounts';
import type { Complaint } from './disputes';
import type { Payment } from './history';

export interface PaymentsState {
  billerAccounts: BillerAccount[];
  /** The latest first. */
  payments: Payment[];
  complaints: Complaint[];
}

export const payments = (): PaymentsState => ({ billerAccounts: [], payments: [], complaints: [] });
