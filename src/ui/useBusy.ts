import { useRef, useState } from 'react';

/**
 * For a button that sends: `run` takes one step at a time, and drops whatever is tapped meanwhile. The first value is the
 * button's `loading`.
 */
export function useBusy() {
  const [isBusy, setIsBusy] = useState(false);
  // A second tap may come before the button is drawn anew.
  const isRunning = useRef(false);

  const run = async (step: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    await step().finally(() => {
      isRunning.current = false;
      setIsBusy(false);
    });
  };
  return [isBusy, run] as const;
}
