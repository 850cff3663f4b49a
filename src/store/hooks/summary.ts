import { fetchDashboardData, store, useAppSelector } from '..';
import { shareLoad } from '../shareLoad';
import { useDataHook } from './dataHook';

async function askSummary() {
  const reply = await store.dispatch(fetchDashboardData());
  // The thunk never fails.
  if (reply?.status !== 200) throw new Error('no summary');
  return reply;
}

/** The user's own policy summary, for all who want it at the same time. */
export const loadSummary = () => shareLoad('dashboardData', 'lastLoaded', askSummary);

/** The user's policy summary, loaded on the first show, whatever its age, unless `anew` is false. */
export const usePDMSFullDataHook = ({ anew = true, isOn = true } = {}) =>
  useDataHook({
    data: useAppSelector(({ dashboardData }) => dashboardData.data),
    slice: 'dashboardData',
    stamp: 'lastLoaded',
    interval: 300_000,
    callOnAppOpen: false,
    load: askSummary,
    anew,
    isOn,
  });
