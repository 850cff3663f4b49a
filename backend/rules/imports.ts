// An import runs by itself: it fetches, it analyses, and then its policies wait for the user.
import type { PendingSource, PendingSyncCard, RejectedDocument } from '../../src/api/types/policies';
import type { SyncEntry } from '../../src/api/types/policyImports';
import { day } from '../days';
import { type Account, type HeldPolicy, type ImportRun, type ImportSource, nextId, type State } from '../state';

/** How long a stage takes, in milliseconds; tests change it. */
export const pace = { stage: 8_000 };

/**
 * What a caller sets for a new run; anything left out takes the default in `startImport`.
 */
interface Start {
  account: string;
  familyMemberId?: number | null;
  vehicleId?: string;
  uploads?: ImportRun['uploads'];
}

/**
 * `start` is spread last, so its values win over the defaults. Leave a key out rather than passing
 * undefined, which would overwrite the default too.
 */
export function startImport(state: State, holder: Account, source: ImportSource, start: Start) {
  const now = Date.now();
  const run: ImportRun = {
    id: `SYNC-${nextId(state)}`,
    source,
    stage: 'FETCH',
    startedAt: now,
    stageStartedAt: now,
    familyMemberId: null,
    uploads: [],
    policyIds: [],
    people: [],
    ...start,
  };
  // Newest first, which is also the order of the cards and sources below.
  holder.imports.unshift(run);
  holder.news.callOnBoardingConnectorAPI = true;
  return run;
}

/**
 * A policy as an import finds it; `finish` adds the id and the state.
 */
type Found = Omit<HeldPolicy, 'policyId' | 'state' | 'importId'>;

/**
 * Terms shared by all kinds: a policy that started 120 days ago and ends in 245, which makes 365
 * days.
 */
const yearly = { paymentFrequency: 'Yearly', source: 'Email', startDate: day(-120), endDate: day(245), policyTerm: 1 };

/** The kind of policy that a file's name speaks of. */
const kinds: [RegExp, Omit<Found, 'policyNumber'>][] = [
  [
    /car|motor|vehicle/i,
    {
      ...yearly,
      subCategoryId: 11,
      insurerId: 105,
      planName: 'Drive Smart Car',
      premium: 14_350,
      motor: { make: 'Tarka', model: 'Zipp', planType: 'Comprehensive', insuredDeclaredValue: 540_000 },
    },
  ],
  [
    /bike|scooter/i,
    {
      ...yearly,
      subCategoryId: 12,
      insurerId: 105,
      planName: 'Drive Smart Bike',
      premium: 2_150,
      motor: { make: 'Vayu', model: 'Breeze 125', planType: 'Third Party', insuredDeclaredValue: 68_000 },
    },
  ],
  [
    /term|life/i,
    { ...yearly, subCategoryId: 1, insurerId: 101, planName: 'Jeevan Kavach', premium: 11_900, sumInsured: 10_000_000 },
  ],
  [
    /home/i,
    { ...yearly, subCategoryId: 14, insurerId: 104, planName: 'Griha Suraksha', premium: 4_200, sumInsured: 5_000_000 },
  ],
  [
    /travel/i,
    {
      ...yearly,
      subCategoryId: 15,
      insurerId: 104,
      planName: 'Yatra Worldwide',
      premium: 3_100,
      sumInsured: 2_500_000,
    },
  ],
  [
    /./,
    {
      ...yearly,
      subCategoryId: 9,
      insurerId: 103,
      planName: 'Arogya Individual',
      premium: 12_600,
      sumInsured: 1_000_000,
    },
  ],
];

/**
 * The first match wins, so "bike-term.pdf" is a bike policy. The last pattern takes any other
 * text, but not an empty one, so the text needs at least one character.
 */
const kindOf = (text: string) => kinds.find(([words]) => words.test(text))![1];

/**
 * Works out what a run finds from its source: uploads give one policy for each readable file,
 * DigiLocker gives one motor policy, and the remaining sources are treated as a mailbox. The
 * policy numbers are built from stable ids, so importing the same thing twice yields the same
 * numbers, which `finish` relies on.
 */
function findingsOf(holder: Account, { source, familyMemberId, vehicleId, uploads, account }: ImportRun): Found[] {
  const { clientId, vehicles, profile } = holder;
  const owned = { familyMemberId, source };
  if (source === 'ManualUpload') {
    return uploads
      .filter((upload) => upload.isReadable)
      .map((upload) => ({ ...kindOf(upload.name), ...owned, policyNumber: `UPL-${upload.documentId}` }));
  }
  if (source === 'DigiLocker') {
    const vehicle = vehicles.find(({ id }) => String(id) === vehicleId);
    // Without a matching vehicle the bike policy is used, with its own make and model and a fixed
    // registration number.
    const kind = kindOf(vehicle && vehicle.vehicleType !== 'TWO_WHEELER' ? 'car' : 'bike');
    const motor = vehicle
      ? { ...kind.motor, make: vehicle.make, model: vehicle.model, registrationNumber: vehicle.rcNumber }
      : { ...kind.motor, registrationNumber: 'KA05MN4821' };
    return [{ ...kind, ...owned, motor, policyNumber: `DL-${clientId}-${vehicleId ?? 'own'}` }];
  }
  // The first mailbox holds policies; any further one holds none.
  if (holder.imports.some((run) => run.source === 'Email' && run.stage === 'DONE' && run.account !== account))
    return [];
  // "Asha Rao" gives "Rao". Without a name the surname is empty, and the `trim` below removes the
  // space that is left.
  const surname = profile.fullName?.trim().split(' ').at(-1) ?? '';
  // The third policy leaves out `owned`, so it has no family member yet; `foundFor` names the
  // person instead, and `finish` turns that into a suggestion.
  return [
    { ...kindOf('health'), ...owned, policyNumber: `AH-${clientId}-01` },
    { ...kindOf('term'), ...owned, policyNumber: `NL-${clientId}-02` },
    { ...kindOf('health'), source, foundFor: `Savitri ${surname}`.trim(), policyNumber: `AH-${clientId}-03` },
  ];
}

/**
 * Adds the found policies to the account, leaving out numbers it already holds, so a repeated
 * import ends with an empty `policyIds` rather than duplicates.
 */
function finish(state: State, holder: Account, run: ImportRun) {
  const found = findingsOf(holder, run).filter(
    ({ policyNumber }) => !holder.policies.some((policy) => policy.policyNumber === policyNumber),
  );
  for (const each of found) {
    const policy: HeldPolicy = { ...each, policyId: nextId(state), state: 'PendingVerification' };
    holder.policies.push(policy);
    run.policyIds.push(policy.policyId);
    if (!policy.foundFor) continue;
    // The run records the person even if they were suggested before, because `syncEntryOf` matches
    // people to suggestions by name.
    run.people.push(policy.foundFor);
    if (holder.suggestedMembers.some(({ name }) => name === policy.foundFor)) continue;
    holder.suggestedMembers.push({
      suggestedFMId: nextId(state),
      name: policy.foundFor,
      relation: 'Mother',
      gender: 'Female',
      dob: '14/03/1961',
      availableStatus: [`Insured in policy ${policy.policyNumber}`],
    });
  }
  Object.assign(holder.news, { callHomePageAPI: true, callLayoutAPI: true, callPolicyReviewAPI: true });
}

/**
 * The entry for DONE completes the type; `moveOn` returns before it could be used.
 */
const next = { FETCH: 'ANALYZE', ANALYZE: 'DONE', DONE: 'DONE' } as const;

/**
 * Takes a run one stage further. The early return makes `finish` run once for each run, and the
 * stage is already DONE when it does. `now` can lie in the past, as `letTimePass` uses it.
 */
export function moveOn(state: State, holder: Account, run: ImportRun, now = Date.now()) {
  if (run.stage === 'DONE') return;
  run.stage = next[run.stage];
  run.stageStartedAt = now;
  if (run.stage === 'DONE') finish(state, holder, run);
  holder.news.callOnBoardingConnectorAPI = true;
}

/** Brings a person's imports to where they should be by now. */
export function letTimePass(state: State, holder: Account) {
  for (const run of holder.imports) {
    // Each turn starts the next stage when the last one was due to end, not at the present moment,
    // so a late call loses no time. With stages of 8 seconds, a first call after 20 seconds passes
    // 8 and 16 and finishes the run; one after 10 seconds leaves 6 for the analysis.
    while (run.stage !== 'DONE' && Date.now() - run.stageStartedAt >= pace.stage) {
      moveOn(state, holder, run, run.stageStartedAt + pace.stage);
    }
  }
}

/**
 * Counts the policies of a run that still await the user, so the number falls as their state
 * changes.
 */
const waiting = (holder: Account, { policyIds }: ImportRun) =>
  holder.policies.filter(({ policyId, state }) => state === 'PendingVerification' && policyIds.includes(policyId))
    .length;

/**
 * Unreadable files are reported once the run is done; until then the list is empty.
 */
const rejected = ({ uploads, stage }: ImportRun) =>
  stage === 'DONE' ? uploads.filter((upload) => !upload.isReadable) : [];

/**
 * A rejected document never became a policy, so its document id stands in `policyId`.
 */
export const rejectedDocuments = (holder: Account): RejectedDocument[] =>
  holder.imports.flatMap(rejected).map(({ documentId, file, familyMemberId }) => ({
    policyId: documentId,
    policyUrl: file,
    isFamilyPolicy: familyMemberId !== null,
    familyMemberId,
  }));

export const pendingSources = (holder: Account): PendingSource[] =>
  holder.imports.map((run) => ({
    source: run.source,
    content: run.account,
    dataFetchInProgress: run.stage !== 'DONE',
    policyAddedToVerify: waiting(holder, run),
    policyRejected: rejected(run).length,
  }));

/** One card for each import that runs or that the user has something to do about. */
export const pendingCards = (holder: Account): PendingSyncCard[] =>
  holder.imports.flatMap((run) => {
    const card = { source: run.source, sourceList: [run.source], text: run.id };
    if (run.stage !== 'DONE') return [{ ...card, type: 'InProgress' }];
    const counts = { policyAddedToVerify: waiting(holder, run), policyRejected: rejected(run).length };
    // Something to verify or a rejected file keeps the card. After that, a run that found policies
    // shows none, and one that found nothing shows "ZeroSync" until it has been seen.
    if (counts.policyAddedToVerify || counts.policyRejected) return [{ ...card, ...counts, type: 'Verify' }];
    return run.policyIds.length || run.isSeen ? [] : [{ ...card, type: 'ZeroSync' }];
  });

const stageTexts = {
  FETCH: ['Fetching your policy documents', 'This may take a minute', 'All documents are here'],
  ANALYZE: ['Analysing your policies', 'Reading the details', 'All details are read'],
};

export function syncEntryOf(holder: Account, run: ImportRun): SyncEntry {
  const isDone = run.stage === 'DONE';
  // One new policy is enough for "Completed": of three files with two unreadable, the entry shows
  // a `policyCount` of 1 and a `rejectedPolicy` of 2.
  const isRejected = isDone && !run.policyIds.length && rejected(run).length > 0;
  // People from this run whose suggestion is still open and wasn't skipped; they require action
  // even when no policy is waiting.
  const unconfirmed = holder.suggestedMembers.filter(
    ({ name, skipMember }) => !skipMember && run.people.includes(name),
  );
  return {
    id: run.account,
    eventId: run.id,
    syncId: run.id,
    syncType: run.source,
    syncStatus: isRejected ? 'Rejected' : isDone ? 'Completed' : 'In Progress',
    actionRequired: waiting(holder, run) > 0 || unconfirmed.length > 0,
    syncStartDate: new Date(run.startedAt).toLocaleDateString('en-IN', {
      day: 'numeric',
      month: 'short',
      year: 'numeric',
    }),
    policyCount: run.policyIds.length,
    familyMembersCount: run.people.length,
    rejectedPolicy: rejected(run).length,
    syncStages: (['FETCH', 'ANALYZE'] as const).map((stageName) => {
      const [stageDescription, during, after] = stageTexts[stageName];
      // A stage that isn't running gets its closing text, even one that hasn't begun. While
      // fetching, that applies to ANALYZE, whose `showCard` is false until the run reaches it.
      const isInProgress = run.stage === stageName;
      return {
        stageName,
        stageDescription,
        message: isInProgress ? during : after,
        isInProgress,
        hasErrors: isRejected && stageName === 'ANALYZE',
        showCard: stageName === 'FETCH' || run.stage !== 'FETCH',
      };
    }),
  };
}
