import type { DueBill, FetchBillRequest } from '../../src/api/types/payments';
import { Refusal } from '../http';
import { verifiedPoliciesOf } from '../policies/rules';
import { type Account, nextId, type State } from '../state';
import type { BillerAccount } from './accounts';
import { billerOf } from './billers';
import { type Bill, billOf, billOfAccount, fetchedBill } from './bills';
import { isPaid, stillDue } from './due';
import { duePremiums } from './duePremiums';
import { fieldProblem } from './fields';
import { premiumBillerOf } from './premiums';

/** The due premiums whose sum is known. For the others the insurer's form has to be filled in first. */
const knownPremiums = (account: Account): Bill[] =>
  duePremiums(account).filter((bill) => !bill.manualFetchBillRequired);

/** Premiums and bills that are due, each once. */
export const dueBills = (account: Account) =>
  stillDue([...knownPremiums(account), ...account.billerAccounts.map((each) => billOfAccount(each))], account.payments);

/** The biller that a request names, and the checked values of its fields. */
export function billerAsked({ billerId, customerParameters }: Partial<FetchBillRequest>) {
  const biller = billerOf(billerId);
  if (!biller) throw new Refusal(400, 'This biller is not there any more.');
  const values = biller.customerParameters.map(
    ({ fieldName }) => customerParameters?.find((each) => each.fieldName === fieldName)?.fieldValue ?? '',
  );
  for (const [index, field] of biller.customerParameters.entries()) {
    const problem = fieldProblem(field, values[index]);
    if (problem) throw new Refusal(400, problem);
  }
  return { biller, values };
}

/** Keeps the account, so that its next bills come by themselves. */
export function keepAccount(
  state: State,
  account: Account,
  asked: Partial<FetchBillRequest>,
  known: Partial<BillerAccount>,
) {
  const { biller, values } = billerAsked(asked);
  const held = account.billerAccounts.find(
    (each) => each.billerId === biller.id && (each.accountId === asked.accountId || each.values[0] === values[0]),
  );
  const accountName = asked.accountName?.trim() || held?.accountName || biller.name;
  const accountId = held?.accountId ?? `ACC-${nextId(state)}`;
  const holder = held?.holder ?? billOf(biller, values[0] ?? '').accountHolder;
  const kept: BillerAccount = { holder, ...held, ...known, accountId, accountName, billerId: biller.id, values };
  if (held) Object.assign(held, kept);
  else account.billerAccounts.push(kept);
  return kept;
}

/** Each fetch gives its bill a new id for paying, so that only biller and number tell what is the same bill. */
const FETCHED = /^FETCH-\d+-/;

/** The id that a bill has in all lists. */
export const listedId = (transactionId: unknown) => String(transactionId).replace(FETCHED, '');

export function fetchBill(state: State, account: Account, asked: FetchBillRequest): DueBill {
  const { biller, values } = billerAsked(asked);
  const number = values[0] ?? '';
  const policies = verifiedPoliciesOf(account);
  const found = fetchedBill(biller, number, policies);
  if (!found) throw new Refusal(400, `${biller.name} finds no bill for this number.`);
  if (isPaid(found, account.payments)) throw new Refusal(400, 'This bill is paid already.');
  const isPremium = policies.some(
    ({ policyNumber, insurerId }) => policyNumber === number && premiumBillerOf(insurerId)?.id === biller.id,
  );
  const { accountHolder: holder, amount, paymentFrequency, familyMemberId, dueDate } = found;
  const kept = keepAccount(state, account, asked, {
    ...{ holder, amount, paymentFrequency },
    familyMemberId: Number(familyMemberId) || undefined,
    dueDate: isPremium ? dueDate : undefined,
  });
  // The form knows the biller and the number.
  const { heading, subHeading, ...bill } = billOfAccount(kept);
  return { ...bill, transactionId: `FETCH-${nextId(state)}-${bill.id}` };
}
