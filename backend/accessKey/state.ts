import type { AccessKeyHistoryEntry, AccessKeyMember } from '../../src/api/types/accessKey';

export interface AccessKeyState {
  /** With whom policies are shared. */
  accessKeys: AccessKeyMember[];
  /** By the member's id, the latest change first. */
  accessKeyHistory: Record<string, AccessKeyHistoryEntry[]>;
}

export const accessKey = (): AccessKeyState => ({ accessKeys: [], accessKeyHistory: {} });
