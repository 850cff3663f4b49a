import type { Outcome } from '@/api';
import { sameSession } from '@/common/session';
import { useBusy } from '@/ui/useBusy';
import { useLateClose } from '../useLateClose';

export interface SourceSheetProps {
  onClose: () => void;
  /** Loads the sources again; true if they came. */
  reload: () => Promise<boolean>;
}

export const SYNC = 'Any new insurance policy you buy will be automatically synced to your insurance portfolio';

/** Changes a linked source. Only a status of 200 says that it has changed; then its sheet closes with the new list. */
export function useSourceChange({ reload, onClose }: SourceSheetProps) {
  const [isBusy, run] = useBusy();
  const closeLate = useLateClose(onClose);

  const change = (send: () => Promise<Outcome<unknown>>, onChanged: () => void, onFailed?: () => void) =>
    run(async () => {
      const isCurrent = sameSession();
      const reply = await send().catch(() => undefined);
      if (!isCurrent()) return;
      if (reply?.status !== 200) return onFailed?.();
      onChanged();
      if (await reload()) closeLate();
    });
  return [isBusy, change] as const;
}
