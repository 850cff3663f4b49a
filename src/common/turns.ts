import { now } from './clock';
import { inTime } from './inTime';
import { never, perSession, sameSession } from './session';

interface Turn {
  begun: Promise<unknown>;
  over: Promise<unknown>;
  /** Ends the request with which the change begins. */
  first: AbortController;
}

let beginning: AbortSignal | undefined;

/** For a request as it goes out: the signal that ends it early if a change begins with it. */
export const signalOfTurn = () => beginning;

function begin<Result>(change: () => Promise<Result>, { signal }: AbortController) {
  beginning = signal;
  try {
    return change();
  } finally {
    beginning = undefined;
  }
}

async function endOf({ begun, over, first }: Turn) {
  await begun;
  if (!(await inTime(over.then(() => true)))) first.abort();
  await over;
}

/** What a change is about. Changes with the same name take turns, from whichever file they come. */
type Subject = 'access' | 'account' | 'lead' | 'member' | 'motor' | 'policy' | 'profile' | 'review' | 'sos' | 'upload';
const queues = perSession((): Partial<Record<Subject, { last?: Turn }>> => ({}));

/**
 * For changes that would undo each other. The result runs them one after the other. Once the next one has waited for half
 * a minute, the request with which a change begins counts as lost: mostly the load before its save. A change whose session
 * is over before its turn never runs, and the next session doesn't wait for it. A change must not wait for another one of
 * the same queue, which would come after it.
 */
export function turns(about: Subject) {
  const queue = () => (queues()[about] ??= {});
  return <Result>(change: () => Promise<Result>): Promise<Result> => {
    const mine = queue();
    const isCurrent = sameSession();
    const first = new AbortController();
    const begun = mine.last ? endOf(mine.last) : Promise.resolve();
    const result = begun.then(() => (isCurrent() ? begin(change, first) : never()));
    mine.last = { begun, over: result.catch(() => undefined), first };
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
