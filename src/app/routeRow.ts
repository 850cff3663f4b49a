/** The folders of `src/features` that draw screens, and "shell" for the screens of `src/app`. */
export type FeatureName =
  | 'intro'
  | 'onboarding'
  | 'home'
  | 'home-sections'
  | 'portfolio'
  | 'policy-details'
  | 'policy-intake'
  | 'policy-review'
  | 'family'
  | 'risk-analyser'
  | 'risk-calculator'
  | 'motor-club'
  | 'bill-payments'
  | 'payment-history'
  | 'fastag'
  | 'sos'
  | 'emergency'
  | 'credit'
  | 'access-key'
  | 'leads'
  | 'dashboard'
  | 'profile'
  | 'shell';

/** The feature that draws a route, and how the route behaves in its stack. */
export type RouteRow<Params = object | undefined> = {
  feature: FeatureName;
  /** The name of the screen in the feature's `screens.ts`, if it isn't the route's name. */
  as?: string;
  /** The route can't be left with the phone's back swipe. */
  noBackSwipe?: true;
  /** The stack holds one screen for each value, with `anew` one for each opening, and otherwise only one. */
  getId?: (route: { params?: object }) => string | undefined;
  initialParams?: Params;
};

/** One screen for each combination of these parameters. Without any of them, the open screen is meant. */
export const idBy =
  (...names: string[]) =>
  ({ params = {} }: { params?: object }) =>
    names
      .map((name) => (params as Record<string, unknown>)[name])
      .join(' ')
      .trim() || undefined;

/** Whatever the parameters say, the open screen is meant, and goes on with what it does. */
export const single = () => 'single';
