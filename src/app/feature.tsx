import { type ComponentType, useEffect, useState } from 'react';
import { MissingFile } from '@/ui/Boundary';

// Each screen declares its own props; the navigator hands every one of them `navigation` and `route`.
// biome-ignore lint/suspicious/noExplicitAny: the props of a screen are known only to its feature
export type Screen = ComponentType<any>;

/** A feature's screens by the names of their routes, root or nested. */
export type FeatureScreens = Partial<Record<string, Screen>>;

/**
 * The screens of one feature, in a file of their own. The file loads when one of them first opens, or ahead with
 * `fetch`. From then on the screens open without a pause.
 */
export function feature(screens: FeatureScreens | (() => Promise<FeatureScreens>)) {
  let loaded = typeof screens === 'function' ? undefined : screens;
  let coming = loaded && Promise.resolve(loaded);

  // Screens that open while the file loads share one import. After a failure, the next call imports it again.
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
    // Called once for each route, when the app loads.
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
      // The screen's boundary shows the failure, and its "Retry" imports the file again.
      if (error) throw error;
      const Shown = found && (found[name] ?? fallback);
      return Shown && <Shown {...props} />;
    };

  return { fetch, screen };
}
