import { useEffect, useEffectEvent, useState } from 'react';
import type { Outcome } from '@/api';
import { now } from '@/common/clock';
import type { MemberId } from '@/common/members';
import { latest, sameSession } from '@/common/session';
import { type FetchKey, heldData, isTaken, ownerKey, type RootState, store, type Thunk, useAppSelector } from '@/store';
import { useRenewal } from '@/store/hooks/renewal';
import type { DataStatus } from './DataFetchingCard';
import { useScreenFocus } from './useScreenFocus';

/** Whose data it is, in the words of `dataFor`. */
export type FetchIds = (MemberId | boolean)[];

export type FetchLoad<Ids extends FetchIds> = (...ids: Ids) => Thunk<Outcome<unknown> | undefined>;

/** In place of the thunk alone, for data that ages or may be missing. */
export interface FetchRules<Ids extends FetchIds> {
  load: FetchLoad<Ids>;
  /**
   * Loads also when something is held: once for each opening of the screen, or whenever it gains the focus. Who comes back
   * to the screen or to the app after a while has opened it again.
   */
  anew?: 'opening' | 'focus';
  /** A reply without data is an answer, such as "no report yet". Otherwise it is a failure. */
  mayBeNull?: true;
}

export interface Fetched<Data> {
  /** Null while nothing is held for these ids, and where null is the answer. */
  data: Data | null;
  /** For `DataFetchingCard`, in the place of the data: both are false as soon as there is something to draw. */
  dataStatus: DataStatus;
  /** The same for a load behind data that stays drawn. Who decides by fresh data waits until both are false. */
  reloadStatus: DataStatus;
  /** "Retry", pull to refresh, and after a save or a deletion. Never rejects; true if the load succeeded. */
  retry: () => Promise<boolean>;
}

/** In milliseconds, from the last load on. */
const A_WHILE = 300_000;

/** The last load of one screen. */
interface Load<Data> {
  owner: string;
  visit: number;
  at: number;
  isRunning: boolean;
  hasError: boolean;
  answer?: Answer<Data>;
}

/** What the screen has to draw. */
interface Answer<Data> {
  data: Data | null;
  /** It stands in the store too, and goes when it is taken out there. */
  isHeld: boolean;
}

type Reply = Outcome<unknown> | undefined;

const running: Partial<Record<FetchKey, { owner: string; isCurrent: () => boolean; reply: Promise<Reply> }>> = {};

/** Parts of a screen that draw the same data send one request. */
function send(key: FetchKey, owner: string, thunk: () => Thunk<Reply>, mayJoin: boolean) {
  const other = running[key];
  if (mayJoin && other?.owner === owner && other.isCurrent()) return other.reply;
  const reply = store.dispatch(thunk()).catch(() => undefined);
  const mine = { owner, isCurrent: sameSession(), reply };
  running[key] = mine;
  void reply.then(() => {
    if (running[key] === mine) delete running[key];
  });
  return reply;
}

const idle: DataStatus = { loading: false, hasError: false };

/**
 * What a slice of the store holds, for a screen that draws it: loaded when it is missing, with its failure and "Retry".
 * Give only the ids that the data belongs to; what else a thunk takes goes into a function around it. Beneath another
 * screen it waits for the focus.
 */
export function useFetched<Key extends FetchKey, Ids extends FetchIds>(
  key: Key,
  rules: FetchLoad<Ids> | FetchRules<Ids>,
  ...ids: Ids
): Fetched<NonNullable<RootState[Key]['data']>> {
  const { load, anew, mayBeNull }: FetchRules<Ids> = typeof rules === 'function' ? { load: rules } : rules;
  const owner = ownerKey(...ids);
  const held = useAppSelector((state) => heldData(state, key, owner));
  const isAnothers = useAppSelector((state) => isTaken(state, key, owner));
  const isBusy = useAppSelector((state) => state[key].isLoading);

  const isFocused = useScreenFocus();
  const [visit, setVisit] = useState({ isFocused, count: 0 });
  if (visit.isFocused !== isFocused) setVisit({ isFocused, count: visit.count + 1 });

  const [lastLoad, setLastLoad] = useState<Load<typeof held & object>>();
  const [begin] = useState(latest);
  const last = lastLoad?.owner === owner ? lastLoad : undefined;

  // What was drawn stays when a failure empties the slice or another owner takes it, but not when it was reset.
  const { answer } = last ?? {};
  const isKept = answer && (!answer.isHeld || isAnothers || last?.isRunning || last?.hasError);
  const shown = held !== null ? { data: held, isHeld: true } : isKept ? answer : undefined;

  const isDue =
    isFocused &&
    (last?.visit === visit.count
      ? // Reset, or overtaken by a load for another owner. That one ends first, or the two would go on for ever.
        !shown && !last.isRunning && !last.hasError && !isBusy
      : held === null || anew === 'focus' || (anew === 'opening' && !last));

  async function run(mayJoin: boolean) {
    const isLatest = begin();
    const note = (outcome: Partial<Load<typeof held & object>>) => {
      if (!isLatest()) return;
      setLastLoad({
        owner,
        visit: visit.count,
        at: now(),
        isRunning: false,
        hasError: false,
        answer: shown,
        ...outcome,
      });
    };
    note({ isRunning: true });
    const reply = await send(key, owner, () => load(...ids), mayJoin);
    const isNull = reply?.data?.data == null;
    const isSuccess = reply?.status === 200 && (!isNull || (!!mayBeNull && !!reply.data.status));
    if (!isSuccess) note({ hasError: true });
    else if (isNull) note({ answer: { data: null, isHeld: false } });
    else note(arrived());
    return isSuccess;
  }

  /** What the store has made of a reply with data. */
  function arrived(): Partial<Load<typeof held & object>> {
    const state = store.getState();
    const data = heldData(state, key, owner);
    if (data !== null) return { answer: { data, isHeld: true } };
    if (isTaken(state, key, owner) || state[key].isLoading) return {};
    // An empty list may look like the slice's beginning, and some slices don't note whose data they hold.
    const kept = state[key].data as typeof held;
    return kept === null ? { hasError: true } : { answer: { data: kept, isHeld: false } };
  }

  const start = useEffectEvent(() => void run(!anew));
  useEffect(() => {
    if (isDue) start();
  }, [isDue, owner, visit.count]);
  // On coming back to the page a new visit does it, where each one loads.
  const isNewVisit = anew === 'focus' && !isFocused;
  useRenewal(
    () => !!anew && !isNewVisit && !!last && !last.isRunning && Math.abs(now() - last.at) > A_WHILE,
    () => run(true),
  );

  const hasError = !isDue && !!last?.hasError;
  return {
    data: shown?.data ?? null,
    dataStatus: shown ? idle : { loading: !hasError, hasError },
    reloadStatus: shown ? { loading: isDue || !!last?.isRunning, hasError } : idle,
    retry: () => run(false),
  };
}
