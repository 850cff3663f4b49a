/**
 * Counts the sessions of this run. A session ends at logout, and nothing that was started in it
 * may reach the next one: whoever waits for something compares the number before and after.
 */
let session = 1;

export const endSession = () => {
  session += 1;
};

/** Call it before a wait; what it gives tells afterwards whether that session is still the current one. */
export const sameSession = () => {
  const started = session;
  return () => started === session;
};

/**
 * For a wait whose session is over: it never ends, so that none of the steps behind it runs. It is a new promise each
 * time, because a shared one would hold on to everything that has ever waited for it.
 */
export const never = () => new Promise<never>(() => {});

/** For what a module keeps of its user: each session finds what `begin` gives, and nothing of the one before. */
export function perSession<Value>(begin: () => Value) {
  let owner = session;
  let value = begin();
  return () => {
    if (owner !== session) {
      owner = session;
      value = begin();
    }
    return value;
  };
}

/**
 * For calls of which only the latest counts: each call of the result overtakes the ones before it, and what it gives
 * tells afterwards whether it is still the latest.
 */
export function latest() {
  let last = 0;
  return () => {
    last += 1;
    const mine = last;
    return () => mine === last;
  };
}
