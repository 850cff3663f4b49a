import { CarouselScreen } from '@/features/onboarding/signIn/CarouselScreen';
import type { RouteName } from '@/navigation/routes';
import { feature } from './feature';
import { rootRoutes } from './rootRoutes';

/** Every folder of `src/features`, and what the shell itself draws as screens. */
export type FeatureName =
  | 'onboarding'
  | 'home'
  | 'portfolio'
  | 'policy-details'
  | 'policy-intake'
  | 'policy-review'
  | 'family'
  | 'risk-analyser'
  | 'motor-club'
  | 'bill-payments'
  | 'fastag'
  | 'sos'
  | 'credit'
  | 'access-key'
  | 'leads'
  | 'home-sections'
  | 'dashboard'
  | 'risk-calculator'
  | 'motor-policies'
  | 'emergency'
  | 'payment-history'
  | 'profile'
  | 'quiz'
  | 'intro'
  | 'shell';

/**
 * The features that have screens: one line each. A feature's `screens.ts` exports them under the names of their routes;
 * a route without one shows a plain screen.
 */
export const features: Partial<Record<FeatureName, ReturnType<typeof feature>>> = {
  // What a signed-out user sees first comes with the app's first code, and has to stay small.
  intro: feature({ InitialCarouselScreen: CarouselScreen }),
  onboarding: feature(() => import('@/features/onboarding/screens')),
  home: feature(() => import('@/features/home/screens')),
  shell: feature(() => import('./screens')),
};

/** Loads the code of every feature, one after the other, so that no screen has to wait for its own. */
export async function fetchFeatures() {
  for (const { fetch } of Object.values(features)) {
    // A feature whose file doesn't come now is asked for again when one of its screens opens.
    await fetch().catch(() => undefined);
  }
}

/** Loads the code of one route ahead. */
export function fetchScreen(name: RouteName) {
  features[rootRoutes[name].feature]?.fetch().catch(() => undefined);
}
