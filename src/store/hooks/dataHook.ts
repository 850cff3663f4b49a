import { useEffect, useRef, useState } from 'react';
import { currentSession, latest } from '@/common/session';
import { useAppSelector } from '..';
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

interface DataSet<Data> {
  data: Data;
  /** When the data set was loaded, in milliseconds. 0 asks for a new load. */
  lastLoaded: number;
  /** How old it may grow, in milliseconds. */
  interval: number;
  load: () => Promise<unknown>;
  /** Loads on the first show and whenever it turns true, whatever the age. */
  force?: boolean;
  inFlight?: InFlight;
  /** A second instance takes part in the very first load, so that no screen is left without a spinner and a "Retry". */
  joinFirstLoad?: boolean;
}

/**
 * Keeps a stored data set fresh while a screen shows it. The data set and its stamp live in the store, where every
 * screen sees the same copy; only the status belongs to the instance.
 */
export function useDataHook<Data>(set: DataSet<Data>) {
  const { data, lastLoaded, interval, load, force = false, inFlight, joinFirstLoad = false } = set;
  const { status, settle, track } = useLoadStatus();

  async function run(forced: boolean) {
    if (!forced && !isStale(lastLoaded, interval)) return settle();
    const running = inFlight?.session === currentSession() ? inFlight.load : undefined;
    if (running && !(joinFirstLoad && lastLoaded === 0)) return;
    await track(() => running ?? start(load, inFlight));
  }

  const marks = useAppSelector(({ homeState, motorState }) => homeState.marks + motorState.marks);
  const before = useRef<{ lastLoaded?: number; force: boolean }>({ force: false });
  useEffect(() => {
    // A forced load moves the stamp, which runs the hook again. Were that run forced too, it would never end.
    const turnedOn = force && !before.current.force;
    const isMoved = lastLoaded !== before.current.lastLoaded;
    before.current = { lastLoaded, force };
    // A mark alone asks for nothing that isn't on its way already.
    if (turnedOn || isMoved || !status.loading) void run(turnedOn);
  }, [lastLoaded, force, marks]);

  return [{ ...status, data, lastLoaded }, () => run(true)] as const;
}
