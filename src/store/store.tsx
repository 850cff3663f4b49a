import { configureStore } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';
import type { ReactNode } from 'react';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { followOtherTabs } from './otherTabs';
import { type RootState, rootReducer, slices, twins } from './root';
import { keepSaved, restore, tokenOf } from './saving';

// Frozen, a change made outside the slices fails while developing. For users, freezing each reply only takes time.
setAutoFreeze(__DEV__);

const defaultOf = (key: string) => slices[key as keyof typeof slices].getInitialState();

/** Large, and changed all the time in a small part: each field is saved by itself. */
const byField = ['homeState', 'motorState', 'dashboardData'];

const notSaved = new Set<string>([
  ...['couchState', 'hotLeadState', 'getFamilyReviewSyncData', ...Object.keys(twins)],
  // The screens that show found policies load them anew; the others need no more of them than the home holds.
  ...['familyReview', 'homeState.policyReviewPending', 'homeState.lastPolicyReviewDataLoaded'],
  // Of loads that are under way.
  ...byField.map((key) => `${key}.marked`),
  // Asks for a sheet to open.
  'motorState.policyAddFlow',
]);

const savedPaths = Object.keys(slices)
  .flatMap((key) => (byField.includes(key) ? Object.keys(defaultOf(key)).map((field) => `${key}.${field}`) : key))
  .filter((path) => !notSaved.has(path));

const saved = restore(savedPaths, defaultOf);

export const store = configureStore({
  reducer: rootReducer,
  // Without a sign-in that can be read, nobody knows whose the rest is.
  preloadedState: (tokenOf(saved) ? saved : { authState: saved.authState }) as Partial<RootState>,
  // The toolkit's checks walk through the whole tree, which takes longer than the actions that they check.
  middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }),
});
keepSaved(store, savedPaths);
followOtherTabs(() => store.getState().authState.authToken);

export const StoreProvider = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

export type AppDispatch = typeof store.dispatch;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
