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

/**
 * Loads the data set of a stamp. Calls at the same time share one load. If the data set is marked as old meanwhile, it
 * is loaded once more.
 */
export function shareLoad<Reply>(slice: StampedSlice, stamp: string, load: () => Promise<Reply>): Promise<Reply> {
  async function run(): Promise<Reply> {
    store.dispatch(slices[slice].beginLoad(stamp));
    const loading = load();
    await loading.catch(() => undefined);
    return isMarked(store.getState(), slice, stamp) ? run() : loading;
  }
  return share(`${slice}.${stamp}`, run);
}
