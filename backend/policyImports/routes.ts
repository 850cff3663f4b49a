/*
 * Serves the requests that bring policies into an account from uploads, mailboxes, DigiLocker and
 * forwarded mail, and those that report on the imports. The handlers change the account in the
 * shared state directly, and startImport creates the runs that the status replies describe. An
 * upload is stored first and does nothing until its id is confirmed, which either attaches it to a
 * policy or starts an import. A forwarding address needs a code from verifyEmail before
 * authenticateOtp adds it, and its import starts later, when the first mail is due. Confirming
 * documents and reading a mailbox look for earlier work first, so a repeated request doesn't start
 * a second import beside a running one.
 */
import { randomUUID } from 'node:crypto';
import type {
  DigiLockerConsent,
  DigiLockerStatus,
  DocumentConfirmation,
  ForwardingAddresses,
  GmailAuthorization,
  GmailRenewals,
  LinkedSources,
  SyncCounts,
  SyncStatusReply,
  UploadedDocument,
} from '../../src/api/types/policyImports';
import { gmailRenewals } from '../home/banners';
import { mailboxesOf } from '../home/mailboxes';
import { type Call, get, memberIn, plain, post, Refusal } from '../http';
import { policyOf } from '../policies/routes';
import { isCode, sendCode } from '../sessions';
import { type Account, nextId, type State } from '../state';
import { pace, startImport, syncEntryOf } from './rules';
import type { Upload } from './state';

/**
 * Judges by the first four bytes and not by the name of the file. startsWith lets the three-byte
 * mark ffd8ff match whatever the fourth byte is.
 */
const isPicture = (bytes: Buffer) =>
  ['89504e47', 'ffd8ff', '52494646'].some((start) => bytes.toString('hex', 0, 4).startsWith(start));

/** A PDF that asks for a password can't be read. */
const isReadable = (bytes: Buffer) =>
  isPicture(bytes) || (bytes.toString('latin1', 0, 5) === '%PDF-' && !bytes.includes('/Encrypt'));

/**
 * Stores the document without starting an import; confirm or discard decides what becomes of it.
 * An unreadable document is accepted too, so that the import can list it as rejected.
 */
function upload(call: Call<unknown>): UploadedDocument {
  const { account, state, query, files, keep } = call;
  const { name, bytes } = files.policyDoc!;
  const document: Upload = {
    documentId: nextId(state),
    name,
    familyMemberId: memberIn(call),
    vehicleId: query.motorVehicleId,
    policyId: query.policyId,
    isReadable: isReadable(bytes),
    file: keep(files.policyDoc!),
  };
  account.uploads.push(document);
  return { documentId: document.documentId };
}

/** Whether an upload is one of these. */
const isAmong = (ids: unknown) => {
  // Ids are compared as text, so 12 and '12' are the same document. Anything but a list matches no
  // upload.
  const wanted = Array.isArray(ids) ? ids.map(String) : [];
  return ({ documentId }: Upload) => wanted.includes(String(documentId));
};

function confirm({ account, state, body }: Call<DocumentConfirmation>) {
  const documents = account.uploads.filter(isAmong(body.documentIds));
  // It is all or nothing: 3 ids of which 2 are found give 2 < 3 and a refusal. An id listed twice
  // is found once, so the ids must differ from each other.
  if (!documents.length || documents.length < body.documentIds.length) {
    throw new Refusal(400, 'These documents are not there any more.');
  }
  // A phone that got no answer sends the same request again.
  if (documents.every(({ isConfirmed }) => isConfirmed)) return null;
  // Marked before either path below, so that a repeated request ends at the check above.
  for (const document of documents) document.isConfirmed = true;
  // The first document speaks for all of them: its policy, person and vehicle apply to the whole
  // request.
  const [{ policyId, familyMemberId, vehicleId, name }] = documents as [Upload];
  // A document uploaded for an existing policy becomes that policy's file and is not analysed.
  if (policyId) {
    policyOf(account, policyId).policyUrl = documents[0]!.file;
    return null;
  }
  // Several photographs may be the pages of one policy.
  const pages = documents.filter((document) => !document.name.toLowerCase().endsWith('.pdf'));
  // Each upload yields a policy of its own, so the pages of one policy must shrink to the first.
  // Three photographs and a PDF leave two uploads.
  const uploads = body.uploadedJpgsBelongToSamePolicy
    ? documents.filter((document) => !pages.includes(document) || document === pages[0])
    : documents;
  // The label counts the documents sent, not the uploads kept: three pages of one policy are
  // called '3 documents'. A vehicle in the request takes precedence over the one stored with the
  // upload.
  startImport(state, account, 'ManualUpload', {
    account: documents.length === 1 ? name : `${documents.length} documents`,
    familyMemberId,
    vehicleId: body.motorVehicleId ? String(body.motorVehicleId) : vehicleId,
    uploads,
  });
  return null;
}

/**
 * Forgets the uploads and takes them out of unfinished imports.
 */
const discard = ({ account, body }: Call<DocumentConfirmation>) => {
  const isGone = isAmong(body.documentIds);
  account.uploads = account.uploads.filter((upload) => !isGone(upload));
  // An import of these documents may have begun although the app got no answer.
  account.imports = account.imports.filter((run) => {
    // A finished import stays as it is, because its policies have been added already.
    if (run.stage === 'DONE' || !run.uploads.some(isGone)) return true;
    // The import goes on with the documents that are left, and is dropped with its last one.
    run.uploads = run.uploads.filter((upload) => !isGone(upload));
    return run.uploads.length > 0;
  });
  return null;
};

const documentIds = { body: ['documentIds'] };

/**
 * Returns the stored entry itself, so callers switch the mailbox on or off by setting its status.
 */
const mailbox = ({ sources }: Account, emailId: string) => {
  const found = sources.gmailDetails?.find(({ gmailId }) => gmailId === emailId);
  if (!found) throw new Refusal(400, 'This mail address is not linked.');
  return found;
};

/** Starts one import at a time, because a phone that got no answer sends the same request again. */
function readMailbox(state: State, holder: Account, start: Parameters<typeof startImport>[3]) {
  // The check is for one address: imports of two mailboxes may run side by side, and a finished
  // one doesn't prevent a new one.
  const isRunning = holder.imports.some(
    ({ source, account, stage }) => source === 'Email' && account === start.account && stage !== 'DONE',
  );
  if (!isRunning) startImport(state, holder, 'Email', start);
}

const otherMethods = ['Email', 'DigiLocker', 'ManualUpload', 'Email_Forward'];

/**
 * A method is no longer offered once the account has any import from it, finished or not. Entries
 * keep the order of account.imports, newest first.
 */
const syncStatus = ({ account }: Call<unknown>): SyncStatusReply => ({
  refreshFrequency: 10,
  syncList: account.imports.map((run) => syncEntryOf(account, run)),
  otherSyncMethods: otherMethods.filter((method) => !account.imports.some(({ source }) => source === method)),
  isNotifyWhatsAppEnabled: account.sources.whatsApp,
});

/**
 * The family paths share their handlers with the plain ones, so a change to upload, confirm or
 * discard affects both.
 */
export const policyImports = [
  post<UploadedDocument>('/policy/vantiro/uploadPolicyDoc', upload, { files: ['policyDoc'] }),
  post<UploadedDocument>('/policy/vantiro/family/uploadPolicyDoc', upload, { files: ['policyDoc'] }),
  post<null, DocumentConfirmation>('/policy/vantiro/confirmUpload', confirm, documentIds),
  post<null, DocumentConfirmation>('/policy/vantiro/family/confirmUpload', confirm, documentIds),
  post<null, DocumentConfirmation>('/policy/vantiro/deleteUpload', discard, documentIds),
  post<null, DocumentConfirmation>('/policy/vantiro/family/deleteUpload', discard, documentIds),

  get<SyncStatusReply>('/dezizeri/syncStatus', syncStatus),
  get<SyncStatusReply>('/dezizeri/v1/syncStatus', syncStatus),

  get<null>(
    '/dezizeri/v1/updateSyncViewStatus',
    ({ account, query }) => {
      // An unknown id is ignored. A seen import loses its 'ZeroSync' card in pendingCards.
      const run = account.imports.find(({ id }) => id === query.syncId);
      if (run) run.isSeen = true;
      return null;
    },
    { query: ['syncId'] },
  ),

  get<SyncCounts>(
    '/policy/vantiro/family/syncStatus/v1/familyReview',
    ({ account, query }) => {
      // An unknown import gives 0 for both counts. Policies count while they are pending, so 3
      // found and 1 confirmed give 2, and people count until they are skipped or are no longer
      // suggested.
      const run = account.imports.find(({ id }) => id === query.syncEventId);
      const isWaiting = (id: number) =>
        account.policies.some(({ policyId, state }) => policyId === id && state === 'PendingVerification');
      return {
        policyActionRequiredCount: run?.policyIds.filter(isWaiting).length ?? 0,
        famMemberActionRequiredCount: account.suggestedMembers.filter(
          ({ name, skipMember }) => !skipMember && run?.people.includes(name),
        ).length,
      };
    },
    { query: ['source', 'syncEventId'] },
  ),

  // The page behind the link is served among the files.
  get<DigiLockerConsent>('/third-party/vantiro/digiLocker', (call) => {
    const id = randomUUID();
    // The id is all that the link carries, so the person and the vehicle are kept here under it.
    call.account.consents[id] = { familyMemberId: memberIn(call), vehicleId: call.query.motorVehicleId };
    return { transaction_id: id, link: `/files/digilocker/${id}` };
  }),

  get<DigiLockerStatus>('/third-party/vantiro/digiLocker/syncStatus/:transactionId', ({ account, params }) => {
    const consent = account.consents[params.transactionId!];
    if (!consent) throw new Refusal(400, 'This link has expired.');
    // The status is undefined until an answer has been recorded in the consent.
    return { syncStatus: consent.answer };
  }),

  get<null>('/third-party/vantiro/digiLocker/unLink', ({ account }) => {
    // The entry is kept and merely switched off; without one there is nothing to do.
    if (account.sources.digiLockerDetails) account.sources.digiLockerDetails.status = false;
    return null;
  }),

  get<LinkedSources>('/third-party/vantiro/profile/setting', ({ account: { sources } }) => ({
    gmailDetails: sources.gmailDetails,
    digiLockerDetails: sources.digiLockerDetails,
  })),

  post<string, GmailAuthorization>(
    '/third-party/vantiro/saveOauthCredentials',
    ({ account, state, body: { emailId, motorVehicleId } }) => {
      // Taking out the old entry first keeps an address from being listed twice when it is linked
      // again. It moves to the end of the list.
      const others = account.sources.gmailDetails?.filter(({ gmailId }) => gmailId !== emailId) ?? [];
      account.sources.gmailDetails = [...others, { gmailId: emailId, status: true }];
      // The banner about the expiring access goes too.
      delete account.mailboxEnds[emailId];
      account.news.callLayoutAPI = true;
      readMailbox(state, account, { account: emailId, vehicleId: motorVehicleId ? String(motorVehicleId) : undefined });
      // The app compares these words.
      return 'OAuth credentials saved successfully!!';
    },
    { body: ['emailId', 'oAuthService', 'authorizationCode'] },
  ),

  post<null>(
    '/third-party/vantiro/syncEmail',
    ({ account, state, query: { emailId } }) => {
      // An address that isn't linked is refused here, before any import starts.
      mailbox(account, emailId!).status = true;
      readMailbox(state, account, { account: emailId! });
      return null;
    },
    { query: ['emailId'] },
  ),

  post<null>(
    '/third-party/vantiro/unlinkEmail',
    ({ account, query: { emailId } }) => {
      // The entry stays in the list, so syncEmail can switch it on again.
      mailbox(account, emailId!).status = false;
      return null;
    },
    { query: ['emailId'] },
  ),

  get<GmailRenewals>('/third-party/vantiro/getRevokedEmailIds', ({ account }) => gmailRenewals(mailboxesOf(account))),

  get<ForwardingAddresses | null>('/third-party/vantiro/policy-forward/getAllRegisteredEmailIds', ({ account }) => {
    const { forwarding } = account.sources;
    return forwarding.length ? { policyForwardEmails: forwarding.map(({ id, email }) => ({ id, email })) } : null;
  }),

  post<null, { emailId: string }>(
    '/third-party/vantiro/policy-forward/verifyEmail',
    ({ state, body: { emailId } }) => {
      // Looks through all accounts, the caller's own included, because an address may forward to
      // just one of them.
      const holder = Object.values(state.accounts).find(({ sources }) =>
        sources.forwarding.some(({ email }) => email === emailId),
      );
      if (holder) {
        // Shows four digits and not the whole number: 9000000003 gives 0003.
        const ending = holder.mobileNumber.slice(-4);
        throw new Refusal(400, `Oops! This email is already linked to mobile number ending in ${ending}`);
      }
      sendCode(state, emailId);
      return null;
    },
    { body: ['emailId'] },
  ),

  post<null, { emailId: string; otp: string }>(
    '/third-party/vantiro/policy-forward/authenticateOtp',
    ({ account, state, body: { emailId, otp } }) => {
      if (!isCode(state, emailId, otp)) throw new Refusal(401, 'Invalid OTP');
      // An address that is there already is not added twice. A new one gets its first mail one
      // stage from now, and letTimePass then starts the import.
      if (!account.sources.forwarding.some(({ email }) => email === emailId)) {
        account.sources.forwarding.push({ id: nextId(state), email: emailId, firstMailAt: Date.now() + pace.stage });
      }
      return null;
    },
    { body: ['emailId', 'otp'] },
  ),

  post<null, { id: number }>(
    '/third-party/vantiro/policy-forward/unlinkEmail',
    ({ account, body }) => {
      // Ids are compared as text. Policies that the address has brought stay.
      account.sources.forwarding = account.sources.forwarding.filter(({ id }) => String(id) !== String(body.id));
      return null;
    },
    { body: ['id', 'emailId'] },
  ),

  post<null>(
    '/user/vantiro/updateWhatsAppSyncStatus',
    ({ account, query }) => {
      // Any value but the text 'true' switches it off.
      account.sources.whatsApp = query.whatsAppEnable === 'true';
      return null;
    },
    { query: ['whatsAppEnable'] },
  ),

  // No screen calls it.
  plain('GET', '/third-party/vantiro/getEmailSyncDetails'),
];
