import type { AccessKeyHistoryEntry, AccessKeyMember } from '../../src/api/types/accessKey';
import type { Id } from '../../src/api/types/common';

export interface AccessKeyState {
  /** The access keys. Of each policy, only the id and the status are kept. */
  accessKeys: AccessKeyMember[];
  /** By the member's id: the policies that existed when the key was last changed. All others were added later. */
  accessKeyPolicies: Record<string, Id[]>;
  /** By the member's id, the latest change first. */
  accessKeyHistory: Record<string, AccessKeyHistoryEntry[]>;
}

export const accessKey = (): AccessKeyState => ({ accessKeys: [], accessKeyPolicies: {}, accessKeyHistory: {} });
