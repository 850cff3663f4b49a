import { sameSession } from './session';

/** In milliseconds. Whoever waits for longer is told so, and may try again or leave. */
export const PATIENCE = 30_000;

/**
 * Gives the answer, or after half a minute without one what `giveUp` gives. The call goes on: what its late answer still
 * changes belongs into `answer`.
 */
export function inTime<Answer>(answer: Promise<Answer>, giveUp: () => Answer): Promise<Answer> {
  const isCurrent = sameSession();
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => isCurrent() && resolve(giveUp()), PATIENCE);
    answer.finally(() => clearTimeout(timer)).then(resolve, reject);
  });
}
