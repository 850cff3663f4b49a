import { type ComponentType, lazy } from 'react';

type Prompts = typeof import('./prompts');

const AGAIN_AFTER = 2000;

/** These stand outside every screen, where a failure would take the whole app down: it is tried until it succeeds. */
const load = (): Promise<Prompts> =>
  import('./prompts').catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, AGAIN_AFTER));
    return load();
  });

/** One of the app's own prompts. */
export const latePrompt = <Name extends keyof Prompts>(name: Name) =>
  lazy(async () => ({ default: (await load())[name] as ComponentType<Parameters<Prompts[Name]>[0]> }));
