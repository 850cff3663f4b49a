import { now } from '@/common/clock';
import { sameSession } from '@/common/session';

/** In milliseconds: after that, an early answer is too old for a screen. */
const LASTS = 10_000;

interface Early {
  call: unknown;
  given: unknown[];
  reply: Promise<unknown>;
  sentAt: number;
  isCurrent: () => boolean;
}

let waiting: Early[] = [];

/** Makes a call before its screen opens. The first `ask` with the same call and arguments gets the answer. */
export function askEarly<Given extends unknown[]>(call: (...given: Given) => Promise<unknown>, ...given: Given) {
  // Taken before the call, because a call with an expired token ends the session.
  const isCurrent = sameSession();
  const reply = call(...given);
  // The caller of `ask` handles the failure.
  reply.catch(() => undefined);
  waiting.push({ call, given, reply, sentAt: now(), isCurrent });
}

/** Makes a call, unless `askEarly` has just done so. */
export function ask<Given extends unknown[], Reply>(
  call: (...given: Given) => Promise<Reply>,
  ...given: Given
): Promise<Reply> {
  const isSame = (each: Early) =>
    each.call === call && each.given.length === given.length && each.given.every((value, at) => value === given[at]);
  const early = waiting.find(isSame);
  waiting = waiting.filter((each) => each !== early);
  if (early?.isCurrent() && now() - early.sentAt < LASTS) return early.reply as Promise<Reply>;
  return call(...given);
}
