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

const isRecord = (value: unknown): value is Tree =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

/**
 * The saved values of these root keys, laid over what `defaultOf` gives: an older version of the app doesn't know all
 * fields of today. What can't be read or is no record counts as never saved.
 */
export function restore(keys: readonly string[], defaultOf?: (key: string) => object): Tree {
  const tree: Tree = {};
  for (const key of keys) {
    const text = vault.getString(entry(key));
    if (text === undefined) continue;
    try {
      const saved: unknown = JSON.parse(text);
      if (!isRecord(saved)) continue;
      // A request that the app's end cut short is not running any more.
      tree[key] = { ...defaultOf?.(key), ...saved, ...('isLoading' in saved && { isLoading: false }) };
    } catch {
      vault.remove(entry(key));
    }
  }
  // The store freezes what passes through it. Done here, that doesn't fall on the first actions while developing.
  return __DEV__ ? freeze(tree, true) : tree;
}

/** Whose session a tree holds. */
export const tokenOf = ({ authState }: Tree) => (authState as { authToken?: string } | undefined)?.authToken ?? '';

let isStopped = false;

/** Writes nothing more until the app starts anew. */
export const stopSaving = () => {
  isStopped = true;
};

let forget = () => {};

/** Saves these root keys from now on: each in an entry of its own, a moment after it changed. */
export function keepSaved(source: Source, keys: readonly string[]) {
  let saved = source.getState();
  let savedToken = tokenOf(saved);
  const refused = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = (alsoRefused = false) => {
    clearTimeout(timer);
    timer = undefined;
    // Another tab of a browser may have ended the session a moment ago: nothing of it may be saved again.
    if (isStopped || tokenOf(restore(['authState'])) !== savedToken) return;
    const tree = source.getState();
    for (const key of keys) {
      if (tree[key] === saved[key] && !(alsoRefused && refused.has(key))) continue;
      try {
        vault.set(entry(key), JSON.stringify(tree[key]));
        refused.delete(key);
        if (key === 'authState') savedToken = tokenOf(tree);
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
    savedToken = '';
    for (const key of vault.keys()) if (key.startsWith(entry(''))) vault.remove(key);
  };
}

const CALCULATION = 'assetData';

/** Keeps the answers that the last risk report was asked for with. */
export const saveCalculation = (request: object) => vault.set(CALCULATION, JSON.stringify(request));

/** Removes all that is saved. Nothing that was waiting to be written comes after it. */
export function forgetSaved() {
  forget();
  vault.remove(CALCULATION);
}
