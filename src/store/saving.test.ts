import { configureStore } from '@reduxjs/toolkit';
import { appState } from '@/platform/appState';
import { vault } from '@/platform/storage';
import { forgetSaved, keepSaved, restore, saveCalculation } from './saving';

type Tree = Record<string, unknown>;
const keys = ['login', 'policies', 'cards'];
const empty: Tree = { login: null, policies: null, cards: null, tour: null };

/** A store whose actions are the changes themselves; saved like the app's. */
function start() {
  const store = configureStore({
    reducer: (state: Tree = empty, { type, ...change }: { type: string }) =>
      type === 'set' ? { ...state, ...change } : state,
    preloadedState: { ...empty, ...restore(keys) },
  });
  keepSaved(store, keys);
  return { state: store.getState, set: (change: Tree) => store.dispatch({ type: 'set', ...change }) };
}
const [old, fresh, late] = ['old', 'fresh', 'late'].map((text) => ({ text }));
const written = jest.spyOn(vault, 'set');

beforeEach(() => {
  jest.useFakeTimers();
  for (const key of vault.keys()) vault.remove(key);
  written.mockClear();
});
afterEach(() => jest.useRealTimers());

test('the saved state is there at the next start, without running loads and open sheets', () => {
  start().set({
    login: { token: 't', permissionPopupVisible: true },
    policies: { data: [1], isLoading: true },
    tour: 'running',
  });
  jest.runAllTimers();
  expect(start().state()).toEqual({
    login: { token: 't', permissionPopupVisible: false },
    policies: { data: [1], isLoading: false },
    cards: null,
    tour: null,
  });
});

test('nothing is saved of a session that another tab has ended', () => {
  vault.set('root.authState', '{"authToken":"a"}');
  const store = configureStore({
    reducer: (state: Tree = { authState: { authToken: 'a' } }, { type }) => ({ ...state, type }),
  });
  keepSaved(store, ['type']);
  vault.remove('root.authState');
  store.dispatch({ type: 'of a' });
  jest.runAllTimers();
  expect(vault.keys()).toEqual([]);
});

test('only what has changed is written, once for many changes', () => {
  const { set } = start();
  set({ login: { id: 1 }, policies: { id: 1 } });
  jest.runAllTimers();
  written.mockClear();
  set({ login: { id: 1, isLoading: true } });
  for (const id of [2, 3, 4]) set({ policies: { id } });
  expect(written).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(written.mock.calls).toEqual([[expect.any(String), '{"id":4}']]);
});

test('a field with a path of its own is written alone, and a field without a path is not saved', () => {
  vault.set('root.home', '{"open":true}');
  written.mockClear();
  const paths = ['home.layout', 'home.time'];
  const first = { home: { layout: ['quiz'], time: 0, open: false } };
  const store = configureStore({
    reducer: (state: Tree = first, { type, ...home }: { type: string }) =>
      type === 'home' ? { home: { ...(state.home as Tree), ...home } } : state,
  });
  keepSaved(store, paths);
  store.dispatch({ type: 'home', time: 5, open: true });
  jest.runAllTimers();
  expect(written.mock.calls).toEqual([['root.home.time', '5']]);
  expect(vault.keys()).toEqual(['root.home.time']);
  store.dispatch({ type: 'home', layout: null });
  jest.runAllTimers();
  expect(restore(paths, () => first.home)).toEqual({ home: { layout: null, time: 5, open: false } });
});

test('the state of an older version gets the new fields, and an entry without a record counts as never saved', () => {
  start().set({ login: { token: 't' }, policies: { id: 2 }, cards: { id: 3 } });
  jest.runAllTimers();
  const [login, policies] = written.mock.calls.map(([entry]) => entry);
  const defaultOf = () => ({ token: '', attempts: 0 });
  for (const broken of ['{"cut', 'null', '"text"', '[1]']) {
    vault.set(policies!, broken);
    expect(restore(keys, defaultOf)).toEqual({
      login: { token: 't', attempts: 0 },
      cards: { id: 3, token: '', attempts: 0 },
    });
  }
  expect(login).toMatch(/login$/);
});

test('a refused write leaves the older value and is tried again when the app goes to the background', () => {
  const listen = jest.spyOn(appState, 'onChange');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { set } = start();
  set({ policies: old, cards: old });
  jest.runAllTimers();
  written.mockImplementationOnce(() => {
    throw new Error('full');
  });
  set({ policies: fresh, cards: fresh });
  jest.runAllTimers();
  expect(warn).toHaveBeenCalledTimes(1);
  expect(restore(keys)).toEqual({ policies: old, cards: fresh });

  // At once, because timers don't run in the background.
  set({ login: late });
  listen.mock.calls[0]![0]('background');
  expect(restore(keys)).toEqual({ login: late, policies: fresh, cards: fresh });
});

test('after a logout nothing of the old tree is written', () => {
  const { set } = start();
  set({ login: old });
  jest.runAllTimers();
  set({ policies: late });
  set(empty);
  saveCalculation({ familyDetails: {} });
  forgetSaved();
  jest.runAllTimers();
  expect(vault.keys()).toEqual([]);

  set({ login: fresh });
  jest.runAllTimers();
  expect(restore(keys)).toEqual({ login: fresh });
});
