import type { Account, State } from '../state';
import { newAccount } from '../state';
import { withoutPolicies } from './empty';
import { withFullPortfolio } from './full';

/** Who can sign in from the start, as they are at first. Any other number is a new user. */
const people: Record<string, (account: Account) => Account> = {
  9000000001: (account) => account,
  9000000002: withFullPortfolio,
  9000000003: withoutPolicies,
};

/** Gives one of the people above back their first state, or everybody. */
export function reset(state: State, mobileNumber?: string) {
  const numbers = mobileNumber ? [mobileNumber] : Object.keys(people);
  if (!mobileNumber) {
    state.accounts = {};
    state.codes = {};
  }
  for (const number of numbers) {
    const clientId = 500 + Number(number.slice(-3));
    state.accounts[number] = (people[number] ?? ((account) => account))(newAccount(number, clientId));
  }
}

export function firstState() {
  // The ids below belong to the people's own records.
  const state: State = { accounts: {}, codes: {}, lastId: 100_000 };
  reset(state);
  return state;
}
