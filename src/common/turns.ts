import { now } from './clock';
import { never, perSession, sameSession } from './session';

const underWay = perSession(() => ({ count: 0 }));

/** Whether a change has its turn. A load that begins meanwhile may be a part of it, and the next change waits for both. */
export const isChanging = () => underWay().count > 0;

async function make<Result>(change: () => Promise<Result>) {
  const all = underWay();
  all.count += 1;
  try {
    return await change();
  } finally {
    all.count -= 1;
  }
}

/**
 * For changes that would undo each other. The result runs them one after the other. A change whose session is over
 * before its turn never runs, and the next session doesn't wait for it. A change must not wait for another one of the
 * same queue, which would come after it.
 */
export function turns() {
  const queue = perSession(() => ({ last: Promise.resolve() as Promise<unknown> }));
  return <Result>(change: () => Promise<Result>): Promise<Result> => {
    const mine = queue();
    const isCurrent = sameSession();
    const result = mine.last.then(() => (isCurrent() ? make(change) : never()));
    mine.last = result.catch(() => undefined);
    return result;
  };
}

/** In milliseconds. A request that takes longer may have lost its line, so nobody joins it any more. */
const SOON = 10_000;

/**
 * For loads that several callers may want at the same time: calls with the same key share one request. Calls `about`
 * another record replace the last ones.
 */
export function sharing() {
  const underWay = perSession(() => new Map<string, { about: string; at: number; reply: Promise<unknown> }>());
  return <Reply>(key: string, call: () => Promise<Reply>, { about = '', mayJoin = true } = {}): Promise<Reply> => {
    const calls = underWay();
    const other = calls.get(key);
    // All calls with one key give the same kind of reply.
    if (mayJoin && other?.about === about && Math.abs(now() - other.at) < SOON) return other.reply as Promise<Reply>;
    const mine = { about, at: now(), reply: call() };
    calls.set(key, mine);
    const clear = () => void (calls.get(key) === mine && calls.delete(key));
    mine.reply.then(clear, clear);
    return mine.reply;
  };
}
