import { perSession, sameSession } from './session';

/**
 * For changes that would undo each other: each one given to the result begins when those before it have ended. One whose
 * session is over by then doesn't begin, and gives nothing; nobody waits for those of an earlier session.
 */
export function turns() {
  const queue = perSession(() => ({ last: Promise.resolve() as Promise<unknown> }));
  return <Result>(change: () => Promise<Result>): Promise<Result | undefined> => {
    const mine = queue();
    const isCurrent = sameSession();
    const result = mine.last.then(() => (isCurrent() ? change() : undefined));
    mine.last = result.catch(() => undefined);
    return result;
  };
}

/** For calls that several may want at the same time: with the same key they share one. */
export function sharing() {
  const underWay = perSession(() => new Map<string, Promise<unknown>>());
  return <Reply>(key: string, call: () => Promise<Reply>): Promise<Reply> => {
    const calls = underWay();
    // One key stands for one kind of reply.
    const other = calls.get(key) as Promise<Reply> | undefined;
    if (other) return other;
    const mine = call();
    calls.set(key, mine);
    const clear = () => void calls.delete(key);
    mine.then(clear, clear);
    return mine;
  };
}
