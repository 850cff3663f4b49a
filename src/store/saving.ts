import { freeze } from '@reduxjs/toolkit';
import { appState } from '@/platform/appState';
import { vault } from '@/platform/storage';

type Tree = Record<string, unknown>;
interface Source {
  getState(): Tree;
  subscribe(listener: () => void): () => void;
}

const ROOT = 'root';
const PAUSE = 500;
const entry = (key: string) => `${ROOT}.${key}`;

/** A request that the app's end cut short is not running any more. */
const idle = (value: unknown) =>
  value !== null && typeof value === 'object' && 'isLoading' in value ? { ...value, isLoading: false } : value;

/** The saved values of these root keys. What can't be read counts as never saved. */
export function restore(keys: readonly string[]): Tree {
  const tree: Tree = {};
  for (const key of keys) {
    const text = vault.getString(entry(key));
    if (text === undefined) continue;
    try {
      tree[key] = idle(JSON.parse(text));
    } catch {
      vault.remove(entry(key));
    }
  }
  // The store freezes what passes through it. Done here, that doesn't fall on the first actions while developing.
  return __DEV__ ? freeze(tree, true) : tree;
}

let isStopped = false;

/** Writes nothing more until the app starts anew. */
export const stopSaving = () => {
  isStopped = true;
};

let forget = () => {};

/** Saves these root keys from now on: each in an entry of its own, a moment after it changed. */
export function keepSaved(source: Source, keys: readonly string[]) {
  let saved = source.getState();
  const refused = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = (alsoRefused = false) => {
    clearTimeout(timer);
    timer = undefined;
    if (isStopped) return;
    const tree = source.getState();
    for (const key of keys) {
      if (tree[key] === saved[key] && !(alsoRefused && refused.has(key))) continue;
      try {
        vault.set(entry(key), JSON.stringify(tree[key]));
        refused.delete(key);
      } catch (error) {
        refused.add(key);
        console.warn(`"${key}" was not saved`, error);
      }
    }
    saved = tree;
  };

  source.subscribe(() => {
    timer ??= setTimeout(write, PAUSE);
  });
  appState.onChange((status) => {
    if (status === 'background') write(true);
  });

  forget = () => {
    clearTimeout(timer);
    timer = undefined;
    refused.clear();
    saved = source.getState();
    for (const key of vault.keys()) if (key.startsWith(entry(''))) vault.remove(key);
  };
}

/** Removes all that is saved. Nothing that was waiting to be written comes after it. */
export const forgetSaved = () => forget();
