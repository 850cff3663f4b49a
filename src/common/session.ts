/**
 * Counts the sessions since the app started. A session ends at logout, and nothing that it started may affect the next
 * one. So code that waits compares the number before and after.
 */
let session = 1;

export const endSession = () => {
  session += 1;
};

/**
 * For code that waits for the phone or a timer. Call it before the wait. The returned function says afterwards whether
 * the session is still the same. Calls to the server need no such check: they never settle once their session is over.
 */
export const sameSession = () => {
  const started = session;
  return () => started === session;
};

/**
 * A promise that never settles, for code whose session is over: none of its next steps runs. It is new each time,
 * because a shared promise would keep everything in memory that has ever waited for it.
 */
export const never = () => new Promise<never>(() => {});

/** For the user's data in a module's variable: each session starts with a new result of `begin`. */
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
 * For calls of which only the latest counts. Call the result when a call begins. The function that it returns says
 * afterwards whether this call is still the latest.
 */
export function latest() {
  let last = 0;
  return () => {
    last += 1;
    const mine = last;
    return () => mine === last;
  };
}
