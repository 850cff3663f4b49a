import { givenPeriod } from '@/common/period';
import { latest } from '@/common/session';
import { store } from '..';

/**
 * A poll that runs while a user is signed in. `ask` makes one request and gives the seconds until the next one;
 * `usual` holds where neither the reply nor the store names a period. Of several failures in a row only the first is
 * shown: without a line the same message would come back every few seconds.
 */
export function createPoll(usual: number, ask: (isQuiet: boolean) => Promise<number | null | undefined>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Each start begins a new chain. A poll of an older chain that still waits for its reply sets no timer.
  const beginChain = latest();

  async function poll(isCurrent: () => boolean, hasFailed = false) {
    const { homeState, authState } = store.getState();
    if (!authState.authToken || !authState.userDetails?.userToken) return;
    let period = givenPeriod(homeState.refreshFrequency, usual);
    try {
      period = givenPeriod(await ask(hasFailed), usual);
      hasFailed = false;
    } catch {
      // The next poll comes after the period that held before.
      hasFailed = true;
    }
    if (isCurrent()) timer = setTimeout(() => poll(isCurrent, hasFailed), period * 1000);
  }

  const stop = () => {
    clearTimeout(timer);
    beginChain();
  };

  return {
    stop,
    start() {
      clearTimeout(timer);
      void poll(beginChain());
    },
  };
}
