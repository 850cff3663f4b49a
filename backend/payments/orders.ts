import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import type {
  PaymentOrder,
  PaymentOrderRequest,
  PaymentState,
  PaymentStatusRecord,
} from '../../src/api/types/payments';
import { daysUntil, inDays, written } from '../days';
import { Refusal } from '../http';
import { fastagIssuers, rechargeTermsOf } from '../motorClub/fastag';
import type { HeldVehicle } from '../motorClub/state';
import { shown } from '../policies/rules';
import { type Account, nextId, type State } from '../state';
import { billerOf } from './billers';
import { type Bill, billOf, billOfAccount, monthsBetween, premiumOf } from './bills';
import { isPaid } from './due';
import { type Payment, paymentOf, rechargeOf, timeOf } from './history';
import { journeyOf } from './premiums';
import { billerAsked, dueBills, keepAccount, listedId } from './rules';
import type { Order } from './state';

const isKept = ({ paymentStatus }: Payment) => !['Failed', 'Refunded'].includes(paymentStatus);

/**
 * The id of a vehicle's next recharge, which stands in its terms. It changes with each paid recharge, so that the same
 * terms can't be paid twice.
 */
export const nextRechargeId = ({ payments }: Account, { id }: HeldVehicle) =>
  `TAG-${id}-${payments.filter((payment) => payment.vehicleId === id && isKept(payment)).length + 1}`;

function rechargeAsked(account: Account, { transactionId, amount = 0 }: PaymentOrderRequest) {
  const vehicle = account.vehicles.find(({ id }) => String(transactionId).startsWith(`TAG-${id}-`));
  const issuer = fastagIssuers.find(({ id }) => id === vehicle?.fastag?.billerId);
  if (!vehicle || !issuer) throw new Refusal(400, 'This vehicle has no FASTag any more.');
  const isSame = (payment: Payment) => payment.vehicleId === vehicle.id && payment.amount === amount;
  if (account.payments.some((payment) => payment.paymentStatus === 'Pending' && isSame(payment))) {
    throw new Refusal(400, 'Your last recharge is still with the bank.');
  }
  if (transactionId !== nextRechargeId(account, vehicle)) {
    throw new Refusal(400, 'This recharge is paid already. Please start a new one.');
  }
  const { minimumRechargeAmount: least = 1, maximumRechargeAmount: most = 100_000 } = rechargeTermsOf(issuer.id);
  if (!Number.isInteger(amount) || amount < Number(least) || amount > Number(most)) {
    throw new Refusal(400, `Please choose an amount from ₹${least} to ₹${most}.`);
  }
  return { payee: issuer.name, account: vehicle.rcNumber, amount, vehicleId: vehicle.id };
}

const ofBill = (bill: Bill) => ({ payee: bill.heading ?? '', account: bill.consumerNumber, amount: bill.amount, bill });

function planAsked(state: State, account: Account, { billDetails }: PaymentOrderRequest, transactionId: string) {
  const { planId } = billDetails;
  const { biller, values } = billerAsked(billDetails);
  const plan = biller.plans?.find(({ id }) => String(id) === String(planId));
  if (!plan) throw new Refusal(400, 'Please choose a plan.');
  const kept = keepAccount(state, account, billDetails, { planId: Number(plan.id) });
  const bill = billOf(biller, values[0]!, kept);
  const isSame = ({ accountId, amount }: Payment) => accountId === bill.accountId && amount === bill.amount;
  if (account.payments.some((payment) => payment.paymentStatus === 'Pending' && isSame(payment))) {
    throw new Refusal(400, 'Your last payment for this plan is still with the bank.');
  }
  // The first plan of a month pays the recharge that was due. More plans may follow.
  return ofBill(isPaid(bill, account.payments) ? { ...bill, id: `${bill.id}-${transactionId}` } : bill);
}

function billAsked(account: Account, request: PaymentOrderRequest) {
  const billId = listedId(request.transactionId);
  const isAsked = ({ id }: Bill) => id === billId;
  const known = [...account.billerAccounts.map((each) => billOfAccount(each)), ...dueBills(account)];
  const bill = known.find(isAsked);
  if (account.payments.some((payment) => payment.billId === billId && isKept(payment))) {
    throw new Refusal(400, 'This bill is paid already.');
  }
  if (!bill) throw new Refusal(400, 'This bill is not due any more.');
  if (bill.isPaymentDisabled) throw new Refusal(400, 'This bill can only be paid at the biller.');
  return ofBill(bill);
}

export function openOrder(state: State, account: Account, request: PaymentOrderRequest): PaymentOrder {
  const transactionId = `PAY-${nextId(state)}`;
  const asked = String(request.transactionId ?? '').startsWith('TAG-')
    ? rechargeAsked(account, request)
    : request.billDetails.billerId
      ? planAsked(state, account, request, transactionId)
      : billAsked(account, request);
  const order: Order = {
    transactionId,
    bdOrderId: `OD${nextId(state)}`,
    authToken: `OToken ${randomUUID()}`,
    ...asked,
  };
  account.orders.push(order);
  const { bdOrderId, authToken } = order;
  return { transactionId, paymentResponse: { merchantId: 'VANTIRO', bdOrderId, authToken, retryCount: 3 } };
}

/** Extends the policy by the period that was paid. */
function renew(account: Account, { id, paymentFrequency = '' }: Bill) {
  const policy = account.policies.find((each) => premiumOf(shown(each))?.id === id);
  const days = daysUntil(policy?.endDate);
  if (!policy || days === undefined || premiumOf(shown(policy))?.dueDate !== policy.endDate) return;
  policy.endDate = written(inDays(days).add(monthsBetween[paymentFrequency] ?? 12, 'month'));
}

function load(vehicle: HeldVehicle | undefined, amount: number) {
  const { fastag } = vehicle ?? {};
  if (!fastag) return;
  const currentBalance = Number(fastag.currentBalance ?? 0) + amount;
  Object.assign(fastag, {
    currentBalance,
    isBalanceSufficient: currentBalance >= 200,
    lastUpdatedAt: dayjs().toISOString(),
  });
}

/** The biller has the money. */
function arrive(account: Account, { bill, vehicleId, amount }: Order) {
  if (bill) renew(account, bill);
  else
    load(
      account.vehicles.find(({ id }) => id === vehicleId),
      amount,
    );
}

function entryOf(account: Account, order: Order, paymentStatus: PaymentState): Payment {
  const { transactionId, bill, vehicleId, amount } = order;
  const paymentDateTime = timeOf(dayjs());
  if (bill) return paymentOf(bill, { transactionId, paymentStatus, paymentDateTime });
  const vehicle = account.vehicles.find(({ id }) => id === vehicleId);
  const issuer = fastagIssuers.find(({ id }) => id === vehicle?.fastag?.billerId);
  const recharge = { bbpsTransactionId: transactionId, billerName: order.payee, billerLogo: issuer?.iconUrl, amount };
  return rechargeOf(
    { ...recharge, paymentStatus, paymentDateTime },
    vehicle ?? { id: vehicleId!, rcNumber: order.account },
  );
}

/** How long a slow bank takes. */
const SLOW_BANK = 60_000;

/** Stores the gateway's result for an order. Only the first result counts. */
export function closeOrder(account: Account, order: Order, outcome: PaymentState) {
  if (order.isDone) return;
  order.isDone = true;
  // The user may have two checkouts open for one bill.
  const isTaken = order.bill && isPaid(order.bill, account.payments);
  const status = isTaken ? 'Refunded' : outcome;
  account.payments.unshift(entryOf(account, order, status));
  if (status === 'Pending') order.settlesAt = Date.now() + SLOW_BANK;
  if (status === 'Success') arrive(account, order);
}

/** Turns pending payments into paid ones once the slow bank has answered. */
export function settlePayments(account: Account) {
  for (const order of account.orders) {
    if (!order.settlesAt || Date.now() < order.settlesAt) continue;
    order.settlesAt = undefined;
    const payment = account.payments.find(({ transactionId }) => transactionId === order.transactionId);
    if (payment) payment.paymentStatus = 'Success';
    arrive(account, order);
  }
}

/** The status of a payment. A paid premium brings the facts to file its policy, if the portfolio lacks that. */
export function paymentStatus(account: Account, id: unknown): PaymentStatusRecord {
  const isAsked = ({ transactionId }: { transactionId: unknown }) => transactionId === id;
  const payment = account.payments.find(isAsked);
  const order = account.orders.find(isAsked);
  if (payment) {
    const { isInsurance, consumerNumber = '', amount = 0 } = payment;
    const biller = billerOf(order?.bill?.billerId);
    const isHeld = account.policies.some(({ policyNumber }) => policyNumber === consumerNumber);
    const canFile = biller && isInsurance && !isHeld;
    return { ...payment, policyJourneyDetails: canFile ? journeyOf(biller, consumerNumber, amount) : undefined };
  }
  if (!order) throw new Refusal(400, 'This payment does not exist.');
  return { transactionId: order.transactionId, amount: order.amount, paymentStatus: 'Pending' };
}
