import { type ComponentType, useEffect, useState } from 'react';
import { MissingFile } from '@/ui/Boundary';

// Each screen declares its own props; the navigator hands every one of them `navigation` and `route`.
// biome-ignore lint/suspicious/noExplicitAny: the props of a screen are known only to its feature
export type Screen = ComponentType<any>;

/** By the names of their routes, root or nested. */
export type FeatureScreens = Partial<Record<string, Screen>>;

/**
 * The screens of one feature, in a file of their own that loads with the first of them.
 * Once it is there (`fetch` loads it ahead), a screen shows without a pause.
 */
export function feature(screens: FeatureScreens | (() => Promise<FeatureScreens>)) {
  let loaded = typeof screens === 'function' ? undefined : screens;
  let coming = loaded && Promise.resolve(loaded);

  // Whoever asks while the file is on its way waits for the same import. One that failed is forgotten, and asked for anew.
  const fetch = () => {
    coming ??= (screens as () => Promise<FeatureScreens>)().then(
      (arrived) => {
        loaded = arrived;
        return arrived;
      },
      (reason) => {
        coming = undefined;
        throw reason;
      },
    );
    return coming;
  };

  const screen = (name: string, fallback: Screen): Screen =>
    // It is made once for each route, when the app loads.
    // biome-ignore lint/correctness/noComponentHookFactories: the table of routes needs a component for each
    function FeatureScreen(props: object) {
      // The compiler would lift the closures of a component that is defined inside a function out of it.
      'use no memo';
      const [{ found, error }, setState] = useState<{ found?: FeatureScreens; error?: Error }>({ found: loaded });
      useEffect(() => {
        if (found) return;
        fetch().then(
          (arrived) => setState({ found: arrived }),
          (reason) => setState({ error: new MissingFile(String(reason)) }),
        );
      }, []);
      // The screen's boundary tells of it, and "Retry" there begins anew.
      if (error) throw error;
      const Shown = found && (found[name] ?? fallback);
      return Shown && <Shown {...props} />;
    };

  return { fetch, screen };
}
