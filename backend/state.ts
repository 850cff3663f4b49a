import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { AccessKeyHistoryEntry, AccessKeyMember } from '../src/api/types/accessKey';
import type { Id } from '../src/api/types/common';
import type { CreditCardRecord } from '../src/api/types/creditCards';
import type { CreditScoreReport } from '../src/api/types/creditScore';
import type { FamilyMember, SuggestedFamilyMember } from '../src/api/types/familyMembers';
import type { HomeSync } from '../src/api/types/home';
import type { LeadCategoryCall, PortfolioReview } from '../src/api/types/leads';
import type { AlertConfig, VehicleRecord } from '../src/api/types/motorClub';
import type { OnboardingAnswers } from '../src/api/types/onboarding';
import type { GroupPolicyRecord, Policy, PolicyState } from '../src/api/types/policies';
import type { LinkedSources } from '../src/api/types/policyImports';
import type { SupportRequest, UserProfile } from '../src/api/types/profile';
import type { CalculatorReport } from '../src/api/types/riskCalculator';
import type { SosContacts } from '../src/api/types/sos';
import type { VehiclePolicy } from './motorClub/insurances';
import type { BillerAccount } from './payments/accounts';
import type { Complaint } from './payments/disputes';
import type { Payment } from './payments/history';

/** A policy as it is kept. What follows from its insurer, its sub-category and the date is added when it is shown. */
export interface HeldPolicy extends Omit<Policy, 'insurerDetails'> {
  policyId: number;
  subCategoryId: number;
  state: PolicyState;
  /** In whose name it was found, while that person is neither the user nor a member. */
  foundFor?: string;
}

export interface Upload {
  documentId: number;
  name: string;
  familyMemberId: number | null;
  vehicleId?: string;
  /** The policy to which the document belongs. */
  policyId?: string;
  isReadable: boolean;
  file: string;
}

export type ImportSource = 'Email' | 'DigiLocker' | 'ManualUpload' | 'Email_Forward';

export interface ImportRun {
  id: string;
  source: ImportSource;
  /** The mail address, the DigiLocker account or the name of the file. */
  account: string;
  stage: 'FETCH' | 'ANALYZE' | 'DONE';
  startedAt: number;
  stageStartedAt: number;
  familyMemberId: number | null;
  vehicleId?: string;
  uploads: Upload[];
  /** What it found, once it is done. */
  policyIds: number[];
  /** Those found who are not in the family. */
  people: string[];
  /** The user has looked at the outcome. */
  isSeen?: boolean;
}

/** One attempt to link DigiLocker. */
export interface Consent {
  familyMemberId: number | null;
  vehicleId?: string;
  answer?: 'SYNCED' | 'DENIED';
}

/** One person with everything that is theirs, so that no request can reach what belongs to another. */
export interface Account {
  mobileNumber: string;
  clientId: number;
  /** Empty until the sign-up is finished. */
  userToken: string;
  profile: UserProfile;
  onboarding: OnboardingAnswers & {
    resumePage: string;
    coachGuideFlowSync: boolean;
    gmailSkipped: boolean;
    riskReport?: CalculatorReport;
  };
  members: (FamilyMember & { familyMemberId: number })[];
  /** Found in policy documents and not added to the family. */
  suggestedMembers: SuggestedFamilyMember[];
  policies: HeldPolicy[];
  /** What an employer has taken out. */
  groupPolicies: GroupPolicyRecord[];
  uploads: Upload[];
  imports: ImportRun[];
  consents: Record<string, Consent>;
  sources: Required<LinkedSources> & { forwarding: { id: number; email: string }[]; whatsApp: boolean };
  /** The days on which the access to mailboxes ends or has ended. */
  mailboxEnds: Record<string, string>;
  vehicles: VehicleRecord[];
  /** By the vehicle's id. */
  vehiclePolicies: Record<string, VehiclePolicy[]>;
  /** The numbers of vehicles that the user has removed. */
  deletedVehicles: string[];
  alertConfigs: AlertConfig | null;
  isMotorClubAccessed: boolean;
  billerAccounts: BillerAccount[];
  /** The latest first. */
  payments: Payment[];
  complaints: Complaint[];
  leads: LeadCategoryCall[];
  /** The call in which an adviser goes through the portfolio. */
  review: PortfolioReview;
  /** The support options for which the user waits to be called back. */
  supportCalls: Id[];
  sos: SosContacts & { paymentDone: boolean; sosIsSkip: boolean };
  cards: CreditCardRecord[];
  creditReport: CreditScoreReport | null;
  riskReport: CalculatorReport | null;
  /** With whom policies are shared. */
  accessKeys: AccessKeyMember[];
  /** By the member's id, the latest change first. */
  accessKeyHistory: Record<string, AccessKeyHistoryEntry[]>;
  answeredQuizzes: number[];
  supportRequests: (SupportRequest & { id: number })[];
  /** What has changed without the app's doing. The next sync tells it, once. */
  news: Pick<HomeSync, 'callHomePageAPI' | 'callLayoutAPI' | 'callPolicyReviewAPI' | 'callOnBoardingConnectorAPI'>;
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
  members: [],
  suggestedMembers: [],
  policies: [],
  groupPolicies: [],
  uploads: [],
  imports: [],
  consents: {},
  sources: { gmailDetails: [], digiLockerDetails: null, forwarding: [], whatsApp: false },
  mailboxEnds: {},
  vehicles: [],
  vehiclePolicies: {},
  deletedVehicles: [],
  alertConfigs: null,
  isMotorClubAccessed: false,
  billerAccounts: [],
  payments: [],
  complaints: [],
  leads: [],
  review: {},
  supportCalls: [],
  sos: { paymentDone: false, sosIsSkip: false },
  cards: [],
  creditReport: null,
  riskReport: null,
  accessKeys: [],
  accessKeyHistory: {},
  answeredQuizzes: [],
  supportRequests: [],
  news: {},
});

export const nextId = (state: State) => {
  state.lastId += 1;
  return state.lastId;
};

/** What an earlier run has kept. A file that can't be read is put aside, for it may hold somebody's work. */
function heldIn(dataFile: string): State | undefined {
  if (!existsSync(dataFile)) return undefined;
  try {
    const held: State = JSON.parse(readFileSync(dataFile, 'utf8'));
    if (held.accounts && held.lastId >= 0) return held;
  } catch {
    // As below.
  }
  renameSync(dataFile, `${dataFile}.broken`);
  console.error(`${dataFile} can't be read. It is now ${dataFile}.broken, and everybody starts anew.`);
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
    /** Where the files lie that users have sent. */
    uploads: path.join(folder, 'uploads'),
    write,
    /** Makes a change at one go. When it fails, the person's account is as it was before. */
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
