import type { Outcome } from '@/api';
import { useBusy } from '@/ui/useBusy';

export interface SourceSheetProps {
  onClose: () => void;
  /** Loads the sources again; true if they came. */
  reload: () => Promise<boolean>;
}

export const SYNC = 'Any new insurance policy you buy will be automatically synced to your insurance portfolio';

/** Changes a linked source. Only a status of 200 says that it has changed; then its sheet closes with the new list. */
export function useSourceChange({ reload, onClose }: SourceSheetProps) {
  const [isBusy, run] = useBusy();

  const change = (send: () => Promise<Outcome<unknown>>, onChanged: () => void, onFailed?: () => void) => {
    const changeAndReload = async () => {
      const reply = await send().catch(() => undefined);
      if (reply?.status === 200) onChanged();
      else onFailed?.();
      return reply?.status === 200 && reload();
    };
    return run(changeAndReload, { show: (isReloaded) => isReloaded && onClose() });
  };
  return [isBusy, change] as const;
}
