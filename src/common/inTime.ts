import { sameSession } from './session';

/** In milliseconds. Whoever waits for longer is told so, and may try again or leave. */
export const PATIENCE = 30_000;

/**
 * Ends a load: `end` gets its answer, or nothing after a failure or half a minute. If the answer comes later, `end` gets
 * that too. The result is what the first `end` gives; without an `end` it is the answer, or nothing.
 */
export function inTime<Answer, Result = Answer | undefined>(
  load: Promise<Answer | undefined>,
  end = (answer?: Answer) => answer as Result,
  patience = PATIENCE,
): Promise<Result> {
  const isCurrent = sameSession();
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => isCurrent() && resolve(end()), patience);
    load
      .then(end, () => end())
      .finally(() => clearTimeout(timer))
      .then(resolve, reject);
  });
}
