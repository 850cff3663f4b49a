/**
 * Counts the sessions of this run. A session ends at logout, and nothing that was started in it
 * may reach the next session: code that waits compares the number before and after.
 */
let session = 1;

export const endSession = () => {
  session += 1;
};

/**
 * For a wait for the phone or a timer. Call it before the wait; the function that it gives says afterwards whether the
 * session is still the same. A reply of the server needs no such check: it never comes once its session is over.
 */
export const sameSession = () => {
  const started = session;
  return () => started === session;
};

/**
 * For a wait whose session is over: it never ends, so that none of the steps behind it runs. It is a new promise each
 * time, because a shared one would hold on to everything that has ever waited for it.
 */
export const never = () => new Promise<never>(() => {});

/** For data of the user that a module keeps: each session begins with the result of `begin`. */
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
 * For calls of which only the latest counts. Call the result when a call begins; the function that it gives says afterwards
 * whether no later call has begun.
 */
export function latest() {
  let last = 0;
  return () => {
    last += 1;
    const mine = last;
    return () => mine === last;
  };
}
