import { sameSession } from './session';

/**
 * For changes that would undo each other: each one given to the result begins when those before it have ended. One whose
 * session is over by then doesn't begin, and gives nothing.
 */
export function turns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(change: () => Promise<Result>): Promise<Result | undefined> => {
    const isCurrent = sameSession();
    const result = last.then(() => (isCurrent() ? change() : undefined));
    last = result.catch(() => undefined);
    return result;
  };
}
