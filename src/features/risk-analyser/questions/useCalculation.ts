import { useState } from 'react';
import { appNotification } from '@/api/appNotification';
import { reloadHome, store } from '@/store';
import { asyncGetOnboardNivoraCalAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';

/** The loader explains the steps, so it stays long enough to be read. */
const SHORTEST = 3000;

interface Calculation {
  request: { nivoraSkip: boolean };
  /** Runs after a successful calculation. */
  save?: () => Promise<unknown>;
  /** Leaves the questionnaire. */
  open: () => void;
}

/** Starts the calculation, and gives whether it has succeeded. */
async function workOut(request: Calculation['request']) {
  const shortest = new Promise((resolve) => setTimeout(resolve, SHORTEST));
  try {
    await asyncGetOnboardNivoraCalAction(request, request.nivoraSkip);
    store.dispatch(reloadHome());
    await shortest;
    return true;
  } catch {
    return false;
  }
}

/** A calculation opens the report, unless the user has closed the loader or changed an answer meanwhile. */
export function useCalculation() {
  const [attempt, setAttempt] = useState(0);
  const [isWaiting, run] = useBusy(attempt);

  const calculate = ({ request, save = async () => undefined, open }: Calculation) =>
    run(() => workOut(request), {
      lead: (isThere) => {
        if (isThere) void run(save, { lead: open });
        else appNotification('error', 'Some error has occured, please try again!', '');
      },
    });

  return { isWaiting, calculate, drop: () => setAttempt((last) => last + 1) };
}
