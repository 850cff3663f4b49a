import { sameSession } from './session';

/**
 * For changes that would undo each other: each one given to the result begins when those before it have ended. One whose
 * session is over by then doesn't begin, and gives nothing; nobody waits for those of an earlier session.
 */
export function turns() {
  let isCurrent = sameSession();
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(change: () => Promise<Result>): Promise<Result | undefined> => {
    if (!isCurrent()) {
      isCurrent = sameSession();
      last = Promise.resolve();
    }
    const isMine = isCurrent;
    const result = last.then(() => (isMine() ? change() : undefined));
    last = result.catch(() => undefined);
    return result;
  };
}
