import { sharing } from '@/common/turns';
import { type RootState, store } from '.';
import { homeAction } from './slices/home';
import { hotLeadAction } from './slices/leads';
import { motorAction } from './slices/motor';
import { dashboardActions } from './slices/portfolio';

const slices = {
  homeState: homeAction,
  motorState: motorAction,
  hotLeadState: hotLeadAction,
  dashboardData: dashboardActions,
};

/** A slice that notes when its data was loaded, and which parts were marked as old since. */
export type StampedSlice = keyof typeof slices;

export const isMarked = (state: RootState, slice: StampedSlice, stamp: string) => !!state[slice].marked[stamp];

const share = sharing();

/** The loads of each data set: how many have begun, and the last one that has ended. */
const loads: Record<string, { begun: number; ended: number }> = {};

/**
 * Loads the data set of a stamp. Calls at the same time share one load. It is loaded once more if it is marked as old
 * meanwhile, or if the reply of a later load has come first and was replaced.
 */
export function shareLoad<Reply>(slice: StampedSlice, stamp: string, load: () => Promise<Reply>): Promise<Reply> {
  const name = `${slice}.${stamp}`;
  async function run(): Promise<Reply> {
    loads[name] ??= { begun: 0, ended: 0 };
    const all = loads[name];
    all.begun += 1;
    const mine = all.begun;
    store.dispatch(slices[slice].beginLoad(stamp));
    const loading = load();
    await loading.catch(() => undefined);
    const isOvertaken = mine < all.ended;
    all.ended = Math.max(mine, all.ended);
    return isOvertaken || isMarked(store.getState(), slice, stamp) ? run() : loading;
  }
  return share(name, run);
}
