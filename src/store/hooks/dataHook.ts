import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { inTime } from '@/common/inTime';
import { latest } from '@/common/session';
import { type RootState, useAppSelector } from '..';
import { rootReducer } from '../root';
import { isMarked, type StampedSlice, shareLoad } from '../shareLoad';
import { isStale } from '../stale';
import { useRenewal } from './renewal';

export interface LoadStatus {
  /** Nothing is held yet. Together with `hasError` for `DataFetchingCard`, in the place of the data. */
  loading: boolean;
  /** Nothing is held, because the last load failed. */
  hasError: boolean;
  /** True before the first load and again after a failed one. */
  isFirstTime: boolean;
  /** The same two for newer data, while the data that is held stays drawn. */
  reloadStatus: { loading: boolean; hasError: boolean };
}

const first = { loading: false, hasError: false, isFirstTime: true };
const busy = { loading: true, hasError: false, isFirstTime: false };
const idle = { loading: false, hasError: false, isFirstTime: false };
const failed = { loading: false, hasError: true, isFirstTime: true };

/**
 * The status of one hook instance: `track` shows a load in it, `settle` says that there is nothing to load. Neither
 * fails. `isOutdated` means that a load is about to begin. Half a minute without an answer counts as a failure until it
 * comes.
 */
export function useLoadStatus(isHeld: boolean, isOutdated = false) {
  const [{ isFirstTime, ...last }, setStatus] = useState(first);
  const [begin] = useState(latest);
  const { hasError } = last;
  const loading = last.loading || (isOutdated && !hasError);
  const status: LoadStatus = {
    loading: !isHeld && (loading || (isFirstTime && !hasError)),
    hasError: !isHeld && hasError,
    isFirstTime,
    reloadStatus: { loading, hasError },
  };

  return {
    status,
    settle: () => setStatus((now) => (now.loading ? now : idle)),
    async track(load: () => Promise<unknown>) {
      const isLatest = begin();
      setStatus(busy);
      const loaded = load().then(() => idle);
      await inTime(loaded, (outcome = failed) => {
        // If two loads overlap, the later one decides.
        if (isLatest()) setStatus(outcome);
      });
    },
  };
}

let emptyState: RootState | undefined;

/** The store before anything was loaded. It is built when a hook first needs it, so that the app starts sooner. */
function readEmpty<Data>(read: (state: RootState) => Data) {
  emptyState ??= rootReducer(undefined, { type: 'empty' });
  return read(emptyState);
}

interface DataSet<Data, Of extends StampedSlice> {
  read: (state: RootState) => Data;
  slice: Of;
  /** The field that says when this data set, and no other, was loaded, in milliseconds. 0 asks for a new load. */
  stamp: Extract<keyof RootState[Of], `last${string}`>;
  /** How old it may grow, in milliseconds. */
  interval: number;
  /** False for data that loads while the app opens, which would be loaded twice otherwise. */
  callOnAppOpen?: boolean;
  load: () => Promise<unknown>;
  /** Loads when the screen opens, whatever the age of the data. */
  anew?: boolean;
  /** False while nobody is signed in. */
  isOn?: boolean;
}

/**
 * Keeps a stored data set fresh while a screen shows it. The data set and its stamp live in the store, where every
 * screen sees the same copy; only the status belongs to the instance.
 */
export function useDataHook<Data, Of extends StampedSlice>(set: DataSet<Data, Of>) {
  const { read, slice, stamp, interval, callOnAppOpen, load, anew = false, isOn = true } = set;
  const data = useAppSelector(read, shallowEqual);
  const lastLoaded = useAppSelector((state) => state[slice][stamp] as number);
  // A stamp of 0 asks for newer data, and says nothing about what is held.
  const isHeld = lastLoaded > 0 || !isEqual(data, readEmpty(read));
  const { status, settle, track } = useLoadStatus(isHeld, isOn && lastLoaded === 0);
  // After a failed load the stamp is 0 already, so setting it to 0 changes nothing else.
  const isAsked = useAppSelector((state) => isMarked(state, slice, stamp));

  const isOld = () => isOn && isStale(lastLoaded, interval, callOnAppOpen);
  const reload = () => track(() => shareLoad(slice, stamp, load));

  useEffect(() => {
    if (isOld()) void reload();
    else settle();
  }, [lastLoaded, isOn]);
  useEffect(() => {
    if (anew) void reload();
  }, []);
  useEffect(() => {
    if (isAsked && isOn) void reload();
  }, [isAsked]);
  useRenewal(isOld, reload);

  return [{ ...status, data, lastLoaded }, reload] as const;
}
