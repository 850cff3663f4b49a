/** The folders of `src/features` that draw screens, and what the shell draws itself. */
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

/** Who draws a route, and how it stands in its stack. */
export type RouteRow<Params = object | undefined> = {
  feature: FeatureName;
  /** The name under which the feature exports the screen, where it isn't the route's. */
  as?: string;
  /** The route can't be left with the phone's back swipe. */
  noBackSwipe?: true;
  /** One screen for each value, or with `anew` for each opening: without it, a route is in the stack once. */
  getId?: (route: { params?: object }) => string | undefined;
  initialParams?: Params;
};

/** One screen for each text of these parameters. Without a value, the screen that is open is meant. */
export const idBy =
  (...names: string[]) =>
  ({ params = {} }: { params?: object }) =>
    names
      .map((name) => (params as Record<string, unknown>)[name])
      .join(' ')
      .trim() || undefined;
