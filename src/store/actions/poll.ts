import { givenPeriod } from '@/common/period';
import { latest } from '@/common/session';
import { store } from '..';

/**
 * A poll that runs while a user is signed in. `ask` makes one request and gives the seconds until the next one;
 * `usual` holds where neither the reply nor the store names a period.
 */
export function createPoll(usual: number, ask: () => Promise<number | null | undefined>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Each start begins a new chain. A poll of an older chain that still waits for its reply sets no timer.
  const beginChain = latest();

  async function poll(isCurrent: () => boolean) {
    const { homeState, authState } = store.getState();
    if (!authState.authToken || !authState.userDetails?.userToken) return;
    let period = givenPeriod(homeState.refreshFrequency, usual);
    try {
      period = givenPeriod(await ask(), usual);
    } catch {
      // The client has shown the failure. The next poll comes after the period that held before.
    }
    if (isCurrent()) timer = setTimeout(() => poll(isCurrent), period * 1000);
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
