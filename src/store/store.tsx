import { configureStore } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';
import type { ReactNode } from 'react';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { followOtherTabs } from './otherTabs';
import { type RootState, rootReducer, slices, twins } from './root';
import { keepSaved, restore, tokenOf } from './saving';

// While developing, a change of the state outside the slices has to fail. For users, freezing would only take time.
setAutoFreeze(__DEV__);

const defaultOf = (key: string) => slices[key as keyof typeof slices].getInitialState();

/** These slices are large, and often only a small part changes. So each field is saved by itself. */
const byField = ['homeState', 'motorState', 'dashboardData'];

const notSaved = new Set<string>([
  ...['couchState', 'hotLeadState', 'getFamilyReviewSyncData', ...Object.keys(twins)],
  // Screens with found policies load them each time. The other screens only need what the home's data has about them.
  ...['familyReview', 'homeState.policyReviewPending', 'homeState.lastPolicyReviewDataLoaded'],
  // Only matters while a load runs.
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
  // If no sign-in can be read, the owner of the rest is unknown.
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
