import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { currentSession, latest, sameSession } from '@/common/session';
import { appState } from '@/platform/appState';
import { type RootState, store, useAppSelector } from '..';
import { homeAction } from '../slices/home';
import { hotLeadAction } from '../slices/leads';
import { motorAction } from '../slices/motor';
import { isStale } from '../stale';

export interface LoadStatus {
  /** A load that this instance started is under way. */
  loading: boolean;
  /** The last load of this instance failed. */
  hasError: boolean;
  /** True before the first load and again after a failed one. */
  isFirstTime: boolean;
}

const first: LoadStatus = { loading: false, hasError: false, isFirstTime: true };
const busy: LoadStatus = { loading: true, hasError: false, isFirstTime: false };
const idle: LoadStatus = { loading: false, hasError: false, isFirstTime: false };
const failed: LoadStatus = { loading: false, hasError: true, isFirstTime: true };

/** The status of one hook instance: `track` shows a load in it, `settle` says that there is nothing to load. Neither fails. */
export function useLoadStatus() {
  const [status, setStatus] = useState(first);
  const [begin] = useState(latest);

  return {
    status,
    settle: () => setStatus((now) => (now.loading ? now : idle)),
    async track(load: () => Promise<unknown>) {
      const isLatest = begin();
      setStatus(busy);
      let outcome = idle;
      try {
        await load();
      } catch {
        outcome = failed;
      }
      // Where two loads overlap, the one that began last decides.
      if (isLatest()) setStatus(outcome);
    },
  };
}

/** The load that all instances of one hook share, so that many screens send one request. */
export interface InFlight {
  load?: Promise<unknown>;
  /** A load of an earlier session holds nobody up. */
  session?: number;
}

function start(load: () => Promise<unknown>, inFlight: InFlight | undefined) {
  const started = load();
  if (inFlight) {
    inFlight.load = started;
    inFlight.session = currentSession();
    const clear = () => {
      if (inFlight.load === started) inFlight.load = undefined;
    };
    started.then(clear, clear);
  }
  return started;
}

const slices = { homeState: homeAction, motorState: motorAction, hotLeadState: hotLeadAction };

type Slice = keyof typeof slices;

interface DataSet<Data, Of extends Slice> {
  data: Data;
  slice: Of;
  /** The field of the slice that says when the data set was loaded, in milliseconds. 0 asks for a new load. */
  stamp: Extract<keyof RootState[Of], `last${string}`>;
  /** How old it may grow, in milliseconds. */
  interval: number;
  load: () => Promise<unknown>;
  /** Loads on the first show and whenever it turns true, whatever the age. */
  force?: boolean;
  inFlight?: InFlight;
  /** A second instance takes part in the very first load, so that no screen is left without a spinner and a "Retry". */
  joinFirstLoad?: boolean;
}

const marksOf = (state: RootState, slice: Slice, stamp: string) => {
  const kept = state[slice];
  return 'marked' in kept ? kept.marked[stamp] : undefined;
};

/**
 * Keeps a stored data set fresh while a screen shows it. The data set and its stamp live in the store, where every
 * screen sees the same copy; only the status belongs to the instance.
 */
export function useDataHook<Data, Of extends Slice>(set: DataSet<Data, Of>) {
  const { data, slice, stamp, interval, load, force = false, inFlight, joinFirstLoad = false } = set;
  const { status, settle, track } = useLoadStatus();
  const lastLoaded = useAppSelector((state) => state[slice][stamp] as number);
  const marks = useAppSelector((state) => marksOf(state, slice, stamp));

  async function loadFresh() {
    const before = marksOf(store.getState(), slice, stamp);
    const isCurrent = sameSession();
    await load();
    // Marked as old while it was on its way: what has come may lack just that change.
    if (isCurrent() && marksOf(store.getState(), slice, stamp) !== before) {
      store.dispatch(slices[slice].stateChange({ [stamp]: 0 }));
    }
  }

  async function run(forced: boolean) {
    if (!forced && !isStale(lastLoaded, interval)) return settle();
    const running = inFlight?.session === currentSession() ? inFlight.load : undefined;
    if (running && !(joinFirstLoad && lastLoaded === 0)) return;
    await track(() => running ?? start(loadFresh, inFlight));
  }

  const wasForced = useRef(false);
  useEffect(() => {
    // A forced load moves the stamp, which runs the hook again. Were that run forced too, it would never end.
    const turnedOn = force && !wasForced.current;
    wasForced.current = force;
    void run(turnedOn);
  }, [lastLoaded, force, marks]);

  // It ages also when nothing else changes.
  const navigation = useContext(NavigationContext);
  const look = useEffectEvent(() => {
    if (appState.current() === 'active' && (navigation?.isFocused() ?? true)) void run(false);
  });
  useEffect(() => {
    const stops = [appState.onChange(() => look()), navigation?.addListener('focus', () => look())];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation]);

  return [{ ...status, data, lastLoaded }, () => run(true)] as const;
}
