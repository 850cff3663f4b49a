/**
 * Counts the sessions of this run. A session ends at logout, and nothing that was started in it
 * may reach the next one: whoever waits for something compares the number before and after.
 */
let session = 1;

export const currentSession = () => session;

export const endSession = () => {
  session += 1;
};

/** Call it before a wait; what it gives tells afterwards whether that session is still the current one. */
export const sameSession = () => {
  const started = session;
  return () => started === session;
};
