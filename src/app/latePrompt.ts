import type { ComponentType } from 'react';
import { lazyUntilLoaded } from '@/ui/lazyUntilLoaded';

type Prompts = typeof import('./prompts');

/** One of the app's own prompts. */
export const latePrompt = <Name extends keyof Prompts>(name: Name) =>
  lazyUntilLoaded(async () => (await import('./prompts'))[name] as ComponentType<Parameters<Prompts[Name]>[0]>);
