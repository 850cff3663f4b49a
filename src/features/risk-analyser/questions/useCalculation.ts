import { useState } from 'react';
import { appNotification } from '@/api/appNotification';
import { reloadHome, store } from '@/store';
import { asyncGetOnboardNivoraCalAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';

/** The wait tells what is being done, which takes its time to read. */
const SHORTEST = 3000;

interface Calculation {
  request: { nivoraSkip: boolean };
  /** Once the report is there. */
  save?: () => Promise<unknown>;
  /** Leaves the questionnaire. */
  open: () => void;
}

/** Has the report worked out. Gives whether it is there. */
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

/** A calculation leads on from the answers as they stand: who closes the wait or answers anew has dropped it. */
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
