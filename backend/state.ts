import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { OnboardingAnswers } from '../src/api/types/onboarding';
import type { UserProfile } from '../src/api/types/profile';

/** One person with everything that is theirs, so that no request can reach what belongs to another. */
export interface Account {
  mobileNumber: string;
  clientId: number;
  /** Empty until the sign-up is finished. */
  userToken: string;
  profile: UserProfile;
  onboarding: OnboardingAnswers & { resumePage: string; coachGuideFlowSync: boolean; gmailSkipped: boolean };
}

export interface State {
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
  profile: { mobileNumber },
  onboarding: { resumePage: 'OTPSubmitted_Success', coachGuideFlowSync: false, gmailSkipped: false },
});

export const nextId = (state: State) => {
  state.lastId += 1;
  return state.lastId;
};

export type Store = ReturnType<typeof openStore>;

/** The live state, kept in one file that is replaced as a whole. */
export function openStore(dataFile: string, first: () => State) {
  let state: State;
  try {
    state = JSON.parse(readFileSync(dataFile, 'utf8'));
    for (const [number, account] of Object.entries(state.accounts)) {
      // An account of an earlier version gets what was added since.
      state.accounts[number] = { ...newAccount(number, account.clientId), ...account };
    }
  } catch {
    state = first();
  }

  let saved = '';
  let timer: NodeJS.Timeout | undefined;
  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    const text = JSON.stringify(state);
    if (text === saved) return;
    mkdirSync(path.dirname(dataFile), { recursive: true });
    writeFileSync(`${dataFile}.new`, text);
    renameSync(`${dataFile}.new`, dataFile);
    saved = text;
  };
  write();

  return {
    get state() {
      return state;
    },
    /** Runs a change; when it fails, the account is as it was before. */
    async change<Result>(mobileNumber: string | undefined, work: () => Result | Promise<Result>) {
      const before = mobileNumber && JSON.stringify(state.accounts[mobileNumber]);
      try {
        const result = await work();
        timer ??= setTimeout(write, 50);
        return result;
      } catch (error) {
        if (mobileNumber && before) state.accounts[mobileNumber] = JSON.parse(before);
        throw error;
      }
    },
    replace(next: State) {
      state = next;
      write();
    },
    write,
  };
}
