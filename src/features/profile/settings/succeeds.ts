import type { Outcome } from '@/api';
import { sameSession } from '@/common/session';

/** Whether the server has changed a linked source. Only a status of 200 says so, and a failure isn't told. */
export async function succeeds(change: Promise<Outcome<unknown>>) {
  const isCurrent = sameSession();
  const reply = await change.catch(() => undefined);
  return reply?.status === 200 && isCurrent();
}

export interface SourceSheetProps {
  onClose: () => void;
  /** Loads the sources again; true if they came. */
  reload: () => Promise<boolean>;
}

export const SYNC = 'Any new insurance policy you buy will be automatically synced to your insurance portfolio';
