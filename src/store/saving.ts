import { freeze } from '@reduxjs/toolkit';
import { appState } from '@/platform/appState';
import { vault } from '@/platform/storage';

type Tree = Record<string, unknown>;
interface Source {
  getState(): Tree;
  subscribe(listener: () => void): () => void;
}

/** What one entry holds: a root key of the tree, or one field of it, as in "homeState.layout". */
export type SavedPath = string;

const ROOT = 'root';
const PAUSE = 500;
const entry = (path: SavedPath) => `${ROOT}.${path}`;
const stepsOf = (path: SavedPath) => path.split('.') as [key: string, field?: string];

const isRecord = (value: unknown): value is Tree =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

/** What was under way or open when the app ended. */
const ended = [
  ...['isLoading', 'appUpdateOpen', 'permissionPopupVisible'],
  ...['autoVerifyPolicyModalVisible', 'motorClubModalVisible', 'touModalVisible', 'mailIdListVisible'],
];

function valueAt(tree: Tree, path: SavedPath) {
  const [key, field] = stepsOf(path);
  return field ? (tree[key] as Tree | undefined)?.[field] : tree[key];
}

/** Whether both say the same to the next start. That something loads is none of its business. */
function isSame(value: unknown, before: unknown) {
  if (value === before) return true;
  if (!isRecord(value) || !isRecord(before)) return false;
  const fields = Object.keys({ ...value, ...before });
  return fields.every((field) => field === 'isLoading' || value[field] === before[field]);
}

/**
 * What is saved under these paths, laid over what `defaultOf` gives: an older version of the app doesn't know all fields
 * of today. What can't be read, and a root key that holds no record, counts as never saved.
 */
export function restore(paths: readonly SavedPath[], defaultOf?: (key: string) => object): Tree {
  const tree: Record<string, Tree> = {};
  for (const path of paths) {
    const text = vault.getString(entry(path));
    if (text === undefined) continue;
    const [key, field] = stepsOf(path);
    try {
      const value: unknown = JSON.parse(text);
      const saved = field ? { [field]: value } : value;
      if (!isRecord(saved)) continue;
      for (const flag of ended) if (flag in saved) saved[flag] = false;
      tree[key] = { ...(tree[key] ?? defaultOf?.(key)), ...saved };
    } catch {
      vault.remove(entry(path));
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

/** Removes what is saved, all or what isn't at one of the places that are kept. */
function removeSaved(kept: readonly SavedPath[] = []) {
  const places = new Set(kept.map(entry));
  for (const place of vault.keys()) if (place.startsWith(entry('')) && !places.has(place)) vault.remove(place);
}

/** Saves what lies under these paths from now on: each in an entry of its own, a moment after it changed. */
export function keepSaved(source: Source, paths: readonly SavedPath[]) {
  let saved = source.getState();
  let savedToken = tokenOf(saved);
  const refused = new Set<SavedPath>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  // An earlier version may have saved more, for which there is no room twice.
  removeSaved(paths);

  const write = (alsoRefused = false) => {
    clearTimeout(timer);
    timer = undefined;
    // Another tab of a browser may have ended the session a moment ago: nothing of it may be saved again.
    if (isStopped || tokenOf(restore(['authState'])) !== savedToken) return;
    const tree = source.getState();
    for (const path of paths) {
      const value = valueAt(tree, path);
      if (isSame(value, valueAt(saved, path)) && !(alsoRefused && refused.has(path))) continue;
      try {
        vault.set(entry(path), JSON.stringify(value ?? null));
        refused.delete(path);
        if (path === 'authState') savedToken = tokenOf(tree);
      } catch (error) {
        refused.add(path);
        console.warn(`"${path}" was not saved`, error);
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
    removeSaved();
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
