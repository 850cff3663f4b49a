import type { BillerAccount } from './accounts';
import type { Complaint } from './disputes';
import type { Payment } from './history';
import type { Order } from './orders';

export interface PaymentsState {
  billerAccounts: BillerAccount[];
  /** The latest first. */
  payments: Payment[];
  complaints: Complaint[];
  /** The checkouts that were opened, also those that were left. */
  orders: Order[];
}

export const payments = (): PaymentsState => ({ billerAccounts: [], payments: [], complaints: [], orders: [] });
