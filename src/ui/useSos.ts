import type { SosHomeDetails } from '@/api/types/sos';
import { navigate } from '@/navigation/navigation';
import { findSosScreen } from '@/store/actions';
import { useBusy } from './useBusy';

/**
 * For each SOS button: whether it is busy, and its press, which opens the SOS screen that fits the user. `onAnswer` gets
 * the user's SOS record, or nothing after a failure.
 */
export function useSos(onAnswer?: (details: SosHomeDetails | undefined) => void) {
  const [isBusy, run] = useBusy();
  const find = async () => {
    const found = await findSosScreen();
    onAnswer?.(found?.details);
    return found;
  };
  const handleSOSClick = () =>
    void run(find, { lead: (found) => found && navigate('SosNavigator', { screen: found.screen }) });
  return [isBusy, handleSOSClick] as const;
}
