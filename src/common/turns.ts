import { now } from './clock';
import { inTime } from './inTime';
import type { Id } from './records/values';
import { never, perSession, sameSession } from './session';

/**
 * What a change is about: one record where that is possible, because the later change of a subject may end the earlier
 * one. Changes of one subject take turns, from whichever file they come.
 */
type Subject =
  | `access ${Id}`
  | `accountName ${Id}`
  | `lead ${string}`
  | 'leadCall'
  | 'member'
  | 'motor'
  | `planVariant ${Id}`
  | `policy ${Id}`
  | 'profile'
  | 'reviewCall'
  | 'sos';

/** For each subject, how to wait for its last change. */
const queues = perSession(() => new Map<Subject | symbol, () => Promise<unknown>>());

let beginning: AbortSignal | undefined;

/**
 * For `send`: the signal that ends the request with which a change begins. It is set only while the change begins, so
 * that not every load between here and there has to take it and pass it on.
 */
export const signalOfTurn = () => beginning;

function begin<Result>(change: () => Promise<Result>, signal: AbortSignal) {
  beginning = signal;
  try {
    return change();
  } finally {
    beginning = undefined;
  }
}

/**
 * For changes that would undo each other. The result runs them one after the other. Without a subject the queue is the
 * caller's own. A change whose session is over before its turn never runs, and the next session doesn't wait for it.
 *
 * Once the next change has waited for half a minute, the request with which this one began counts as lost, mostly the
 * load before a save. So a change has to send that before it waits for anything else. It must never wait for another
 * change of its own subject, which would come after it.
 */
export function turns(about: Subject | symbol = Symbol()) {
  return <Result>(change: () => Promise<Result>): Promise<Result> => {
    const queue = queues();
    const isCurrent = sameSession();
    const first = new AbortController();
    const begun = Promise.resolve(queue.get(about)?.());
    const result = begun.then(() => (isCurrent() ? begin(change, first.signal) : never()));
    const over = result.catch(() => undefined).then(() => true);
    queue.set(about, async () => {
      await begun;
      if (!(await inTime(over))) first.abort();
      await over;
    });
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
