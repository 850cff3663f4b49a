// An import fetches and analyses documents. Then its policies wait for the user.
import type { PendingSource, PendingSyncCard, PolicyPerson, RejectedDocument } from '../../src/api/types/policies';
import type { SyncEntry } from '../../src/api/types/policyImports';
import { day } from '../days';
import { familyOf } from '../familyMembers/rules';
import { documents } from '../policies/documents';
import type { HeldPolicy } from '../policies/state';
import { type Account, nextId, type State } from '../state';
import type { ImportRun, ImportSource } from './state';

/** How long a stage takes, in milliseconds; tests change it. */
export const pace = { stage: 8_000 };

/**
 * What the caller knows about a new import. account is the label of its source: a mail address, a
 * file name or a number of documents.
 */
interface Start {
  account: string;
  familyMemberId?: number | null;
  vehicleId?: string;
  uploads?: ImportRun['uploads'];
}

/**
 * Puts a new import at its first stage. It finds nothing yet: moveOn takes it through the stages,
 * and finish adds the policies.
 */
export function startImport(state: State, holder: Account, source: ImportSource, start: Start) {
  const now = Date.now();
  // The values in start replace the defaults, even when they are undefined, so leave a key out to
  // keep its default.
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
  // Newest first, which is the order of the status list, the sources and the cards.
  holder.imports.unshift(run);
  holder.news.callOnBoardingConnectorAPI = true;
  return run;
}

/** Some found policies belong to the user's mother, who isn't in the family yet. */
const mother = { relation: 'Mother', gender: 'Female', dob: '14/03/1961' };

/**
 * The id and the state are missing because finish gives them, after dropping policies that the
 * account holds already.
 */
type Found = Omit<HeldPolicy, 'policyId' | 'state'> & {
  /** The policy is added without a review by the user. */
  isClear?: boolean;
};

/** The policy in a document, by the name of the file. */
const read = (name: string) => ({
  ...documents.find(({ words }) => words.test(name))!.policy,
  startDate: day(-120),
  endDate: day(245),
});

/**
 * Works out an import's policies from its source. The policy numbers are built from stable ids,
 * such as the upload's or the client's, so that finish can recognise a policy that an earlier
 * import has brought.
 */
function findingsOf(holder: Account, { id, source, familyMemberId, vehicleId, uploads, account }: ImportRun): Found[] {
  const { clientId, members, vehicles, profile } = holder;
  const owned = { familyMemberId, source };
  if (source === 'ManualUpload') {
    return uploads
      .filter((upload) => upload.isReadable)
      .map((upload) => ({
        ...read(upload.name),
        ...owned,
        policyNumber: `UPL-${upload.documentId}`,
        policyUrl: upload.file,
      }));
  }
  if (source === 'DigiLocker') {
    const vehicle = vehicles.find(({ id }) => String(id) === vehicleId);
    // Any vehicle but a two-wheeler gives a car policy; a two-wheeler, or no matching vehicle,
    // gives a bike policy.
    const kind = read(vehicle && vehicle.vehicleType !== 'TWO_WHEELER' ? 'car' : 'bike');
    const motor = vehicle
      ? { ...kind.motor, make: vehicle.make, model: vehicle.model, registrationNumber: vehicle.rcNumber }
      : { ...kind.motor, registrationNumber: 'KA05MN4821' };
    // The number contains the vehicle, so a repeated import for the same vehicle adds nothing,
    // while another vehicle gets its own policy.
    return [{ ...kind, ...owned, motor, policyNumber: `DL-${clientId}-${vehicleId ?? 'own'}` }];
  }
  if (source === 'Email_Forward') {
    // The digits come from the id of the import: SYNC-1581 gives DS-TRV-1581.
    return [{ ...read('travel'), ...owned, policyNumber: `DS-TRV-${id.replace(/\D/g, '')}` }];
  }
  // Only the first mailbox has policies.
  const mailboxes = holder.imports.filter((run) => run.source === 'Email' && run.stage === 'DONE');
  // The present run is DONE already when this is called, so the address has to be compared to
  // leave it out. A repeat for the first mailbox gets past this line, but finish drops the numbers
  // that are held.
  if (mailboxes.some((run) => run.account !== account)) return [];
  // The last word of the full name; without a name, trim below removes the space that is left
  // over.
  const surname = profile.fullName?.trim().split(' ').at(-1) ?? '';
  return [
    { ...read('health'), ...owned, policyNumber: `AH-${clientId}-01` },
    { ...read('term'), ...owned, policyNumber: `NL-${clientId}-02` },
    { ...read('health'), source, foundFor: `Savitri ${surname}`.trim(), policyNumber: `AH-${clientId}-03` },
    { ...read('home'), ...owned, policyNumber: `DS-HOME-${clientId}`, isClear: true },
    ...members.slice(0, 1).map((member) => ({
      ...read('bike'),
      source,
      familyMemberId: member.familyMemberId,
      policyNumber: `KG-BIKE-${clientId}`,
      isClear: true,
    })),
  ];
}

/** A found policy insures only its owner. */
function insuredBy(holder: Account, { foundFor, familyMemberId }: Found): PolicyPerson[] {
  // A missing familyMemberId becomes null, which stands for the user. If the owner is not in the
  // family, nobody is listed as insured.
  const owner = foundFor
    ? { ...mother, name: foundFor }
    : familyOf(holder).find(({ fkFamilyMemberId }) => fkFamilyMemberId === (familyMemberId ?? null));
  return owner ? [{ ...owner, isInsured: true, isPrimaryInsured: true }] : [];
}

/**
 * Adds what the import has found. moveOn calls it once for each run, on reaching DONE.
 */
function finish(state: State, holder: Account, run: ImportRun) {
  // A policy number that the account holds already is dropped, whoever added it and whatever its
  // state.
  const found = findingsOf(holder, run).filter(
    ({ policyNumber }) => !holder.policies.some((policy) => policy.policyNumber === policyNumber),
  );
  // isClear is taken out here so that it decides the state without being stored with the policy.
  for (const { isClear, ...each } of found) {
    const policy: HeldPolicy = {
      ...each,
      policyId: nextId(state),
      state: isClear ? 'Verified' : 'PendingVerification',
      insuredDetails: insuredBy(holder, each),
    };
    holder.policies.push(policy);
    run.policyIds.push(policy.policyId);
    // policyIds has every policy of the run, and addedIds just those that were added without
    // asking the user.
    if (isClear) run.addedIds = [...(run.addedIds ?? []), policy.policyId];
    if (!policy.foundFor) continue;
    // The run notes the name even when an earlier import has suggested the person, because its
    // counts look people up by name. The suggestion itself is made once for each name.
    run.people.push(policy.foundFor);
    if (holder.suggestedMembers.some(({ name }) => name === policy.foundFor)) continue;
    holder.suggestedMembers.push({
      suggestedFMId: nextId(state),
      ...mother,
      name: policy.foundFor,
      availableStatus: [`Insured in policy ${policy.policyNumber}`],
    });
  }
  // Raised even when nothing was found, since the import has still ended.
  Object.assign(holder.news, { callHomePageAPI: true, callLayoutAPI: true, callPolicyReviewAPI: true });
  if (run.vehicleId) holder.hasVehicleNews = true;
}

/**
 * DONE leads to itself so that each stage has an entry.
 */
const next = { FETCH: 'ANALYZE', ANALYZE: 'DONE', DONE: 'DONE' } as const;

/**
 * Takes a run one stage further. now is the moment at which the new stage begins, which may lie in
 * the past when letTimePass catches up.
 */
export function moveOn(state: State, holder: Account, run: ImportRun, now = Date.now()) {
  // Without this a finished run would go through finish again.
  if (run.stage === 'DONE') return;
  run.stage = next[run.stage];
  run.stageStartedAt = now;
  if (run.stage === 'DONE') finish(state, holder, run);
  holder.news.callOnBoardingConnectorAPI = true;
}

/** Moves a person's imports on to their present stage. */
export function letTimePass(state: State, holder: Account) {
  for (const address of holder.sources.forwarding) {
    if (!address.firstMailAt || Date.now() < address.firstMailAt) continue;
    // Cleared first, so that an address starts this import just once.
    address.firstMailAt = undefined;
    startImport(state, holder, 'Email_Forward', { account: address.email });
  }
  // Comes after the forwarded mail, so that an import started above is moved on in the same call.
  for (const run of holder.imports) {
    // One call may pass several stages. With stages of 8 seconds, a call after 20 seconds ends
    // FETCH at 8 and ANALYZE at 16.
    while (run.stage !== 'DONE' && Date.now() - run.stageStartedAt >= pace.stage) {
      // The next stage starts when the last one was due to end, not at the time of the call, so
      // rare calls don't slow an import down.
      moveOn(state, holder, run, run.stageStartedAt + pace.stage);
    }
  }
}

/**
 * Falls as the user deals with the policies, whereas policyIds keeps its length.
 */
const waiting = (holder: Account, { policyIds }: ImportRun) =>
  holder.policies.filter(({ policyId, state }) => state === 'PendingVerification' && policyIds.includes(policyId))
    .length;

/**
 * Unreadable uploads are not reported before the import is DONE, although they are known from the
 * start.
 */
const rejected = ({ uploads, stage }: ImportRun) =>
  stage === 'DONE' ? uploads.filter((upload) => !upload.isReadable) : [];

/**
 * A rejected document has no policy, so its document id takes the place of policyId.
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

/** One card for each import that is running or needs something from the user. */
export const pendingCards = (holder: Account): PendingSyncCard[] =>
  holder.imports.flatMap((run) => {
    const card = { source: run.source, sourceList: [run.source], text: run.id };
    if (run.stage !== 'DONE') return [{ ...card, type: 'InProgress' }];
    const counts = { policyAddedToVerify: waiting(holder, run), policyRejected: rejected(run).length };
    // Work for the user comes before the empty result: an import that has only unreadable
    // documents gets 'Verify' and not 'ZeroSync'.
    if (counts.policyAddedToVerify || counts.policyRejected) return [{ ...card, ...counts, type: 'Verify' }];
    // An import whose policies are all dealt with needs no card, nor does an empty one that the
    // user has seen.
    return run.policyIds.length || run.isSeen ? [] : [{ ...card, type: 'ZeroSync' }];
  });

/**
 * For each stage, in this order: its description, the message while it runs and the message
 * afterwards. syncEntryOf takes them by position.
 */
const stageTexts = {
  FETCH: ['Fetching your policy documents', 'This may take a minute', 'All documents are here'],
  ANALYZE: ['Analysing your policies', 'Reading the details', 'All details are read'],
};

export function syncEntryOf(holder: Account, run: ImportRun): SyncEntry {
  const isDone = run.stage === 'DONE';
  // Rejected means finished with unreadable documents and no policy at all. One policy found
  // beside one unreadable document is 'Completed', with rejectedPolicy 1.
  const isRejected = isDone && !run.policyIds.length && rejected(run).length > 0;
  // People whom this import has found and who are still suggested and not skipped; each of them
  // calls for action even when no policy is waiting.
  const unconfirmed = holder.suggestedMembers.filter(
    ({ name, skipMember }) => !skipMember && run.people.includes(name),
  );
  // id is the label of the source, so two imports of one mailbox share it. eventId and syncId tell
  // them apart.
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
      // During FETCH the ANALYZE stage is not in progress and so gets its closing message;
      // showCard keeps it hidden until its turn comes.
      const isInProgress = run.stage === stageName;
      const hasErrors = isRejected && stageName === 'ANALYZE';
      return {
        stageName,
        stageDescription,
        message: hasErrors ? 'No policy could be read' : isInProgress ? during : after,
        isInProgress,
        hasErrors,
        showCard: stageName === 'FETCH' || run.stage !== 'FETCH',
      };
    }),
  };
}
