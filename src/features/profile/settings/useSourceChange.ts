import type { Outcome } from '@/api';
import { showFailure, showTryAgain } from '@/store';
import { useBusy } from '@/ui/useBusy';

export interface SourceSheetProps {
  onClose: () => void;
  /** Loads the sources again. Resolves with true if that succeeded. */
  reload: () => Promise<boolean>;
}

export const SYNC = 'Any new insurance policy you buy will be automatically synced to your insurance portfolio';

/** Changes a linked source. After a status of 200 its sheet closes, as soon as the new list has loaded. */
export function useSourceChange({ reload, onClose }: SourceSheetProps) {
  const [isBusy, run] = useBusy();

  const change = (send: () => Promise<Outcome<unknown>>, onChanged: () => void, onFailed?: () => void) => {
    const changeAndReload = async () => {
      const reply = await send().catch(() => undefined);
      const isChanged = reply?.status === 200;
      if (isChanged) onChanged();
      else {
        if (reply?.response) showFailure(reply);
        else showTryAgain();
        onFailed?.();
      }
      // After a failure as well: the server may have done it all the same.
      return (await reload()) && isChanged;
    };
    return run(changeAndReload, { show: (isReloaded) => isReloaded && onClose() });
  };
  return [isBusy, change] as const;
}
