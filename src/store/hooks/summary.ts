import { fetchDashboardData, store } from '..';
import { shareLoad } from '../shareLoad';
import { useDataHook } from './dataHook';

async function askSummary() {
  const reply = await store.dispatch(fetchDashboardData());
  // The thunk never rejects.
  if (reply?.status !== 200) throw new Error('no summary');
  return reply;
}

/** Loads the user's policy summary. Calls at the same time share one request. */
export const loadSummary = () => shareLoad('dashboardData', 'lastLoaded', askSummary);

/** The user's policy summary. It loads each time a screen opens, unless `anew` is false. */
export const usePDMSFullDataHook = ({ anew = true, isOn = true } = {}) =>
  useDataHook({
    read: ({ dashboardData }) => dashboardData.data,
    slice: 'dashboardData',
    stamp: 'lastLoaded',
    interval: 300_000,
    callOnAppOpen: false,
    load: askSummary,
    anew,
    isOn,
  });
