import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import { latest } from '@/common/session';
import { reloadHome, useAppDispatch } from '@/store';
import { asyncGetOnboardNivoraCalAction } from '@/store/actions';

/** The wait tells what is being done, which takes its time to read. */
const SHORTEST = 3000;

interface Calculation {
  request: { nivoraSkip: boolean };
  /** Once the report is there. */
  save?: () => Promise<unknown>;
  /** Leaves the questionnaire. */
  open: () => void;
}

/**
 * Has the report worked out. The user may close the wait and go on answering: only the latest calculation leads on, and
 * only from the answers as they stand.
 */
export function useCalculation() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [begin] = useState(latest);
  const [isWaiting, setIsWaiting] = useState(false);
  // A second tap may come before the wait is drawn.
  const isRunning = useRef(false);

  const stopWaiting = () => {
    isRunning.current = false;
    setIsWaiting(false);
  };

  const calculate = async ({ request, save, open }: Calculation) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsWaiting(true);
    const isLatest = begin();
    const calculated = asyncGetOnboardNivoraCalAction(request, request.nivoraSkip).then(() => dispatch(reloadHome()));
    const shortest = new Promise((resolve) => setTimeout(resolve, SHORTEST));
    try {
      await Promise.all([calculated, shortest]);
      if (isLatest()) await save?.();
      if (isLatest() && navigation.isFocused()) open();
    } catch {
      if (isLatest() && navigation.isFocused()) {
        appNotification('error', 'Some error has occured, please try again!', '');
      }
    }
    if (isLatest()) stopWaiting();
  };

  const drop = () => {
    begin();
    stopWaiting();
  };

  return { isWaiting, stopWaiting, calculate, drop };
}
