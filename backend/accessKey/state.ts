import type { AccessKeyHistoryEntry, AccessKeyMember } from '../../src/api/types/accessKey';
import type { Id } from '../../src/api/types/common';

export interface AccessKeyState {
  /** With whom policies are shared. Of the policies, only ids and whether they are shared are kept. */
  accessKeys: AccessKeyMember[];
  /** By the member's id: the policies that there were when their key was changed last. The others came later. */
  accessKeyPolicies: Record<string, Id[]>;
  /** By the member's id, the latest change first. */
  accessKeyHistory: Record<string, AccessKeyHistoryEntry[]>;
}

export const accessKey = (): AccessKeyState => ({ accessKeys: [], accessKeyPolicies: {}, accessKeyHistory: {} });
