import { useEffect, useEffectEvent, useState } from 'react';
import type { Outcome } from '@/api';
import { now } from '@/common/clock';
import { inTime } from '@/common/inTime';
import type { MemberId } from '@/common/members';
import { latest } from '@/common/session';
import { sharing } from '@/common/turns';
import { type FetchKey, heldData, isTaken, ownerKey, type RootState, store, type Thunk, useAppSelector } from '@/store';
import { useRenewal } from '@/store/hooks/renewal';
import type { DataStatus } from './DataFetchingCard';
import { useScreenFocus } from './useScreenFocus';

/** The ids of the data's owner, as for `dataFor`. */
export type FetchIds = (MemberId | boolean)[];

export type FetchLoad<Ids extends FetchIds> = (...ids: Ids) => Thunk<Outcome<unknown> | undefined>;

/** To be passed instead of the thunk, for data that ages or may be missing. */
export interface FetchRules<Ids extends FetchIds> {
  load: FetchLoad<Ids>;
  /**
   * Loads even if data is held: once for each opening of the screen, or whenever the screen gains the focus. Coming
   * back after five minutes, or after a failure that left nothing to draw, counts as opening it again.
   */
  anew?: 'opening' | 'focus';
  /** A reply without data means "there is none". Otherwise such a reply counts as a failure. */
  mayBeNull?: true;
}

export interface Fetched<Data> {
  /** Null while nothing is held for these ids, and where null is the answer. */
  data: Data | null;
  /** For `DataFetchingCard`, in the place of the data: both are false as soon as there is something to draw. */
  dataStatus: DataStatus;
  /** The same for newer data, while the old data stays drawn. To act on fresh data only, wait until both are false. */
  reloadStatus: DataStatus;
  /**
   * For "Retry", pull to refresh, and after a save or a deletion. Never rejects, and resolves with true if the load
   * succeeded.
   */
  retry: () => Promise<boolean>;
}

/** In milliseconds since the last load. */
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

/** The data that the screen draws. */
interface Answer<Data> {
  data: Data | null;
  /** The data comes from the store, and disappears when the store drops it. */
  isHeld: boolean;
}

/** One request for all parts of a screen that draw the same data. */
const share = sharing();

const idle: DataStatus = { loading: false, hasError: false };

/**
 * The data of a slice, for a screen that draws it. Missing data is loaded; while another screen covers this one, the
 * load waits. Pass only the ids of the data's owner. If the thunk takes more arguments, wrap it in a function.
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

  // The data stays drawn if a failure empties the slice, or if another owner's data replaces it, but not after a reset.
  const { answer } = last ?? {};
  const isKept = answer && (!answer.isHeld || isAnothers || last?.isRunning || last?.hasError);
  const shown = held !== null ? { data: held, isHeld: true } : isKept ? answer : undefined;

  const isDue =
    isFocused &&
    (last?.visit === visit.count
      ? // Reset, or overtaken by a load for another owner. That one ends first, or the two would go on for ever.
        !shown && !last.isRunning && !last.hasError && !isBusy
      : held === null || anew === 'focus' || (anew === 'opening' && !last));

  function run(mayJoin: boolean) {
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
    const send = () => store.dispatch(load(...ids));
    const end = (reply?: Outcome<unknown>) => {
      const isNull = reply?.data?.data == null;
      const isSuccess = reply?.status === 200 && (!isNull || (!!mayBeNull && !!reply.data.status));
      if (!isSuccess) note({ hasError: true });
      else if (isNull) note({ answer: { data: null, isHeld: false } });
      else note(arrived());
      return isSuccess;
    };
    return inTime(share(key, send, { about: owner, mayJoin }), end);
  }

  /** The outcome of a load whose reply had data. */
  function arrived(): Partial<Load<typeof held & object>> {
    const state = store.getState();
    const data = heldData(state, key, owner);
    if (data !== null) return { answer: { data, isHeld: true } };
    if (isTaken(state, key, owner) || state[key].isLoading) return {};
    // `heldData` finds nothing if the reply is an empty list, or if the slice doesn't note its owner.
    const kept = state[key].data as typeof held;
    return kept === null ? { hasError: true } : { answer: { data: kept, isHeld: false } };
  }

  const start = useEffectEvent(() => void run(!anew));
  useEffect(() => {
    if (isDue) start();
  }, [isDue, owner, visit.count]);
  // With "focus", coming back to the page loads anyway.
  const isNewVisit = anew === 'focus' && !isFocused;
  useRenewal(
    () => !!anew && !isNewVisit && !!last && !last.isRunning && (!shown || Math.abs(now() - last.at) > A_WHILE),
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
