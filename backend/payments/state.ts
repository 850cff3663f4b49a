import type { BillerAccount } from './accounts';
import type { Bill } from './bills';
import type { Complaint } from './disputes';
import type { Payment } from './history';

/** One opened checkout. A payment is stored only when the gateway has a result. */
export interface Order {
  transactionId: string;
  bdOrderId: string;
  /** Needed to pay the order. */
  authToken: string;
  payee: string;
  /** The user's customer number at the payee. */
  account: string;
  amount: number;
  /** What is paid: a bill, or the tag of a vehicle. */
  bill?: Bill;
  vehicleId?: number;
  isDone?: true;
  /** When a bank that is slow will have answered, in milliseconds. */
  settlesAt?: number;
}

export interface PaymentsState {
  billerAccounts: BillerAccount[];
  /** The latest first. */
  payments: Payment[];
  complaints: Complaint[];
  /** The checkouts that were opened, also those that were left. */
  orders: Order[];
}

export const payments = (): PaymentsState => ({ billerAccounts: [], payments: [], complaints: [], orders: [] });
