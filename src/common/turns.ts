import { never, perSession, sameSession } from './session';

/**
 * For changes that would undo each other. The result runs them one after the other. A change whose session is over
 * before its turn never runs, and the next session doesn't wait for it.
 */
export function turns() {
  const queue = perSession(() => ({ last: Promise.resolve() as Promise<unknown> }));
  return <Result>(change: () => Promise<Result>): Promise<Result> => {
    const mine = queue();
    const isCurrent = sameSession();
    const result = mine.last.then(() => (isCurrent() ? change() : never()));
    mine.last = result.catch(() => undefined);
    return result;
  };
}

/** For calls that several callers may want at the same time: calls with the same key share one request. */
export function sharing() {
  const underWay = perSession(() => new Map<string, Promise<unknown>>());
  return <Reply>(key: string, call: () => Promise<Reply>): Promise<Reply> => {
    const calls = underWay();
    // All calls with one key give the same kind of reply.
    const other = calls.get(key) as Promise<Reply> | undefined;
    if (other) return other;
    const mine = call();
    calls.set(key, mine);
    const clear = () => void calls.delete(key);
    mine.then(clear, clear);
    return mine;
  };
}
