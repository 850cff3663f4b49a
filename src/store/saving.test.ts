import { configureStore } from '@reduxjs/toolkit';
import { appState } from '@/platform/appState';
import { vault } from '@/platform/storage';
import { forgetSaved, keepSaved, restore } from './saving';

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
const written = jest.spyOn(vault, 'set');

beforeEach(() => {
  jest.useFakeTimers();
  for (const key of vault.keys()) vault.remove(key);
  written.mockClear();
});
afterEach(() => jest.useRealTimers());

test('what was saved is there at the next start, and nothing loads any more', () => {
  start().set({ login: { token: 't' }, policies: { data: [1], isLoading: true }, tour: 'running' });
  jest.runAllTimers();
  expect(start().state()).toEqual({
    login: { token: 't' },
    policies: { data: [1], isLoading: false },
    cards: null,
    tour: null,
  });
});

test('only what has changed is written, once for many changes', () => {
  const { set } = start();
  set({ login: 1, policies: 1 });
  jest.runAllTimers();
  written.mockClear();
  for (const policies of [2, 3, 4]) set({ policies });
  expect(written).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(written.mock.calls).toEqual([[expect.any(String), '4']]);
});

test('an entry that can not be read counts as never saved', () => {
  start().set({ login: 1, policies: 2 });
  jest.runAllTimers();
  vault.set(written.mock.calls[0][0], '{"cut');
  expect(start().state()).toMatchObject({ login: null, policies: 2 });
});

test('a refused write leaves the older value and is tried again when the app goes to the background', () => {
  const listen = jest.spyOn(appState, 'onChange');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { set } = start();
  set({ policies: 'old', cards: 'old' });
  jest.runAllTimers();
  written.mockImplementationOnce(() => {
    throw new Error('full');
  });
  set({ policies: 'new', cards: 'new' });
  jest.runAllTimers();
  expect(warn).toHaveBeenCalledTimes(1);
  expect(restore(keys)).toEqual({ policies: 'old', cards: 'new' });

  // Without waiting for the timer, which doesn't run there.
  set({ login: 'late' });
  listen.mock.calls[0][0]('background');
  expect(restore(keys)).toEqual({ login: 'late', policies: 'new', cards: 'new' });
});

test('after a logout nothing of the old tree is written', () => {
  const { set } = start();
  set({ login: 'token' });
  jest.runAllTimers();
  set({ policies: 'waiting to be written' });
  set(empty);
  forgetSaved();
  jest.runAllTimers();
  expect(vault.keys()).toEqual([]);

  set({ login: 'next' });
  jest.runAllTimers();
  expect(restore(keys)).toEqual({ login: 'next' });
});
