import { useEffect, useState } from 'react';
import { latest } from '@/common/session';
import { type RootState, useAppSelector } from '..';
import { isMarked, type StampedSlice, shareLoad } from '../shareLoad';
import { isStale } from '../stale';
import { useRenewal } from './renewal';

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

interface DataSet<Data, Of extends StampedSlice> {
  data: Data;
  slice: Of;
  /** The field that says when this data set, and no other, was loaded, in milliseconds. 0 asks for a new load. */
  stamp: Extract<keyof RootState[Of], `last${string}`>;
  /** How old it may grow, in milliseconds. */
  interval: number;
  /** False for what is loaded while the app opens: else each opening would load it twice. */
  callOnAppOpen?: boolean;
  load: () => Promise<unknown>;
  /** Loads on the first show, whatever the age. */
  anew?: boolean;
  /** False while there is nobody to load it for. */
  isOn?: boolean;
}

/**
 * Keeps a stored data set fresh while a screen shows it. The data set and its stamp live in the store, where every
 * screen sees the same copy; only the status belongs to the instance.
 */
export function useDataHook<Data, Of extends StampedSlice>(set: DataSet<Data, Of>) {
  const { data, slice, stamp, interval, callOnAppOpen, load, anew = false, isOn = true } = set;
  const { status, settle, track } = useLoadStatus();
  const lastLoaded = useAppSelector((state) => state[slice][stamp] as number);
  // Where the stamp is 0 already, as after a failed load, nothing else tells that a new one is asked for.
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
