import { type ComponentType, lazy } from 'react';

const AGAIN_AFTER = 2000;

/** Loads a file of the app, and tries again until it succeeds. */
export async function untilItComes<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    return await load();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, AGAIN_AFTER));
    return untilItComes(load);
  }
}

/**
 * A component whose file loads when it is first drawn. For components outside every screen, where a failure would take
 * the whole app down: the file is requested until it comes.
 */
export const lazyUntilLoaded = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await untilItComes(load) }));
