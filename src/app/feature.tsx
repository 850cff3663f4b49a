import { type ComponentType, lazy, useState } from 'react';
import type { RouteName } from '@/navigation/routes';

// Each screen declares its own props; the navigator hands every one of them `navigation` and `route`.
// biome-ignore lint/suspicious/noExplicitAny: the props of a screen are known only to its feature
export type Screen = ComponentType<any>;

export type FeatureScreens = Partial<Record<RouteName, Screen>>;

/**
 * The screens of one feature, in a file of their own that loads with the first of them.
 * Once it is there (`fetch` loads it ahead), a screen shows without the pause that `lazy` always makes.
 */
export function feature(screens: FeatureScreens | (() => Promise<FeatureScreens>)) {
  let loaded = typeof screens === 'function' ? undefined : screens;

  const fetch = async () => {
    loaded = typeof screens === 'function' ? await screens() : screens;
    return loaded;
  };

  const screen = (name: RouteName, fallback: Screen): Screen => {
    // `lazy` never asks again after a failure, so "Retry" needs a new one.
    const late = (): Screen =>
      lazy(async () => {
        try {
          return { default: (await fetch())[name] ?? fallback };
        } catch (error) {
          Late = late();
          throw error;
        }
      });
    let Late = late();

    // It is made once for each route, when the app loads.
    // biome-ignore lint/correctness/noComponentHookFactories: the table of routes needs a component for each
    return function FeatureScreen(props: object) {
      // The compiler would lift the closures of a component that is defined inside a function out of it.
      'use no memo';
      const [Shown] = useState<Screen>(() => (loaded ? (loaded[name] ?? fallback) : Late));
      return <Shown {...props} />;
    };
  };

  return { fetch, screen };
}
