import type { Outcome } from '@/api';
import { isMade, type RootState, showFailure, showTryAgain, store } from '@/store';
import { useBusy } from '@/ui/useBusy';

export interface SourceSheetProps {
  onClose: () => void;
  /** Loads the sources again. Resolves with true if that succeeded. */
  reload: () => Promise<boolean>;
}

export const SYNC = 'Any new insurance policy you buy will be automatically synced to your insurance portfolio';

interface SourceChange {
  send: () => Promise<Outcome<unknown>>;
  /** Whether the new list shows the change. It decides when the answer of `send` was lost. */
  isDone?: (state: RootState) => boolean | undefined;
  onChanged: () => void;
  onFailed?: () => void;
}

const showProblem = (reply: Outcome<unknown> | undefined) => (reply?.response ? showFailure(reply) : showTryAgain());

/** Changes a linked source. After a success its sheet closes, as soon as the new list has loaded. */
export function useSourceChange({ reload, onClose }: SourceSheetProps) {
  const [isBusy, run] = useBusy();

  const change = ({ send, isDone, onChanged, onFailed }: SourceChange) => {
    const changeAndReload = async () => {
      const reply = await send();
      const reloading = reload();
      const isChanged = await isMade(reply, async () => (await reloading) && isDone?.(store.getState()), showProblem);
      if (isChanged) onChanged();
      else onFailed?.();
      return (await reloading) && isChanged;
    };
    return run(changeAndReload, { show: (isReloaded) => isReloaded && onClose() });
  };
  return [isBusy, change] as const;
}
