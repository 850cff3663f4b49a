import { existsSync, mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { accessKey } from './accessKey/state';
import { creditCards } from './creditCards/state';
import { creditScore } from './creditScore/state';
import { familyMembers } from './familyMembers/state';
import { home } from './home/state';
import { leads } from './leads/state';
import { motorClub } from './motorClub/state';
import { onboarding } from './onboarding/state';
import { payments } from './payments/state';
import { policies } from './policies/state';
import { policyImports } from './policyImports/state';
import { profile } from './profile/state';
import { riskCalculator } from './riskCalculator/state';
import { sos } from './sos/state';

/** The stored data of a person, by groups of endpoints. Each group's `state.ts` defines its part. */
const firstParts = (mobileNumber: string) => ({
  ...accessKey(),
  ...creditCards(),
  ...creditScore(),
  ...familyMembers(),
  ...home(),
  ...leads(),
  ...motorClub(),
  ...onboarding(),
  ...payments(),
  ...policies(),
  ...policyImports(),
  ...profile(mobileNumber),
  ...riskCalculator(),
  ...sos(),
});

/** One person with all their data, so that no request can reach the data of another person. */
export interface Account extends ReturnType<typeof firstParts> {
  mobileNumber: string;
  clientId: number;
  /** Empty until the sign-up is finished. */
  userToken: string;
}

/** Raise it when the form of stored records changes, or when the sample people get new data. */
export const STATE_FORM = 2;

export interface State {
  form: number;
  /** By mobile number. */
  accounts: Record<string, Account>;
  /** The one-time password sent last to each number or address. */
  codes: Record<string, { code: string; expiresAt: number }>;
  lastId: number;
}

export const newAccount = (mobileNumber: string, clientId: number): Account => ({
  mobileNumber,
  clientId,
  userToken: '',
  ...firstParts(mobileNumber),
});

export const nextId = (state: State) => {
  state.lastId += 1;
  return state.lastId;
};

/** The text of a data file, even if broken, empty or all zeros. Refuses any other file, which was named by mistake. */
function textOf(dataFile: string) {
  try {
    // A device is no file: /dev/null reads as empty, and /dev/zero without end.
    if (statSync(dataFile).isFile()) {
      const text = readFileSync(dataFile, 'utf8');
      if (/^(\0*$|{"(form|accounts)":)/.test(text)) return text;
    }
  } catch {
    // A file that can't be read is refused below.
  }
  throw new Error(`${dataFile} is no file of the back-end, or can't be read. It stays as it is: name another one.`);
}

/** The state of an earlier run. A file that can't be used is put aside, because it may hold somebody's work. */
function heldIn(dataFile: string): State | undefined {
  if (!existsSync(dataFile)) return undefined;
  const text = textOf(dataFile);
  try {
    const held: State = JSON.parse(text);
    if (held.form === STATE_FORM && held.accounts && held.lastId >= 0) return held;
  } catch {
    // A broken file is put aside below.
  }
  const aside = `${dataFile}.${Date.now()}.old`;
  renameSync(dataFile, aside);
  console.error(`${dataFile} is broken or of an earlier version. It is now ${aside}, and everybody starts anew.`);
  return undefined;
}

export type Store = ReturnType<typeof openStore>;

/** The live state, kept in one file that is replaced as a whole. */
export function openStore(dataFile: string, first: () => State) {
  const folder = path.dirname(dataFile);
  let saved = '';
  let timer: NodeJS.Timeout | undefined;

  const read = (): State => {
    const fresh = first();
    const held = heldIn(dataFile);
    if (!held) return fresh;
    const accounts = { ...fresh.accounts, ...held.accounts };
    for (const [number, account] of Object.entries(accounts)) {
      // An account of an earlier version gets what was added since.
      accounts[number] = { ...newAccount(number, account.clientId), ...account };
    }
    return { ...fresh, ...held, accounts, lastId: Math.max(fresh.lastId, held.lastId) };
  };

  const state = read();

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    const text = JSON.stringify(state);
    if (text === saved) return;
    mkdirSync(folder, { recursive: true });
    writeFileSync(`${dataFile}.new`, text);
    renameSync(`${dataFile}.new`, dataFile);
    saved = text;
  };
  write();

  return {
    state,
    /** The folder of the files that users have sent. */
    uploads: path.join(folder, 'uploads'),
    write,
    /** Makes a change as a whole. If it fails, the person's account stays as it was. */
    change<Result>(mobileNumber: string | undefined, work: () => Result): Result {
      const before = mobileNumber && JSON.stringify(state.accounts[mobileNumber]);
      timer ??= setTimeout(write, 50);
      try {
        return work();
      } catch (error) {
        if (mobileNumber && before) state.accounts[mobileNumber] = JSON.parse(before);
        throw error;
      }
    },
  };
}
