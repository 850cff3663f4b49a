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

/** Fields about running loads and open sheets, which don't outlive the app. */
const ended = [
  ...['isLoading', 'appUpdateOpen', 'permissionPopupVisible'],
  ...['autoVerifyPolicyModalVisible', 'motorClubModalVisible', 'touModalVisible', 'mailIdListVisible'],
];

function valueAt(tree: Tree, path: SavedPath) {
  const [key, field] = stepsOf(path);
  return field ? (tree[key] as Tree | undefined)?.[field] : tree[key];
}

/** Whether both values are equal for the next start, which ignores running loads. */
function isSame(value: unknown, before: unknown) {
  if (value === before) return true;
  if (!isRecord(value) || !isRecord(before)) return false;
  const fields = Object.keys({ ...value, ...before });
  return fields.every((field) => field === 'isLoading' || value[field] === before[field]);
}

/**
 * The saved state under these paths. Fields that an older version of the app didn't save come from `defaultOf`. An
 * entry that can't be read counts as never saved, and so does a root key without a record.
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
  // The store would freeze this at the first actions, and slow them down while developing.
  return __DEV__ ? freeze(tree, true) : tree;
}

/** The token of the session in a state tree. */
export const tokenOf = ({ authState }: Tree) => (authState as { authToken?: string } | undefined)?.authToken ?? '';

let isStopped = false;

/** Writes nothing more until the app starts anew. */
export const stopSaving = () => {
  isStopped = true;
};

let forget = () => {};

/** Removes the saved entries, except those of the paths in `kept`. */
function removeSaved(kept: readonly SavedPath[] = []) {
  const places = new Set(kept.map(entry));
  for (const place of vault.keys()) if (place.startsWith(entry('')) && !places.has(place)) vault.remove(place);
}

/** From now on, saves the state under each of these paths shortly after it has changed. Each path has its own entry. */
export function keepSaved(source: Source, paths: readonly SavedPath[]) {
  let saved = source.getState();
  let savedToken = tokenOf(saved);
  const refused = new Set<SavedPath>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  // An earlier version may have saved other paths, which would take up the room.
  removeSaved(paths);

  const write = (alsoRefused = false) => {
    clearTimeout(timer);
    timer = undefined;
    // Another tab of the browser may have just ended the session. None of its data may be saved again.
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

/** Saves the answers that the last risk report was made from. */
export const saveCalculation = (request: object) => vault.set(CALCULATION, JSON.stringify(request));

/** Removes all saved data. Changes that still wait to be saved are dropped. */
export function forgetSaved() {
  forget();
  vault.remove(CALCULATION);
}
