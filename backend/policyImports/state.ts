import type { LinkedSources } from '../../src/api/types/policyImports';

export interface Upload {
  documentId: number;
  name: string;
  familyMemberId: number | null;
  vehicleId?: string;
  /** The policy to which the document belongs. */
  policyId?: string;
  isReadable: boolean;
  file: string;
  /** It has become an import, or belongs to its policy. */
  isConfirmed?: boolean;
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
  /** The policies that the import has found, once it is done. */
  policyIds: number[];
  /** The ones that were added without a review by the user. */
  addedIds?: number[];
  /** People with found policies who are not in the family. */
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

/** An address from which the user may forward policies. */
export interface ForwardingAddress {
  id: number;
  email: string;
  /** When the first mail with a policy arrives. Missing once it has arrived. */
  firstMailAt?: number;
}

export interface PolicyImportsState {
  uploads: Upload[];
  imports: ImportRun[];
  consents: Record<string, Consent>;
  sources: Required<LinkedSources> & { forwarding: ForwardingAddress[]; whatsApp: boolean };
  /** The days on which the access to mailboxes ends or has ended. */
  mailboxEnds: Record<string, string>;
}

export const policyImports = (): PolicyImportsState => ({
  uploads: [],
  imports: [],
  consents: {},
  sources: { gmailDetails: [], digiLockerDetails: null, forwarding: [], whatsApp: false },
  mailboxEnds: {},
});
