import { CarouselScreen } from '@/features/onboarding/signIn/CarouselScreen';
import type { RouteName } from '@/navigation/routes';
import { fetchAhead, partFetches } from '@/ui/fetchAhead';
import { feature } from './feature';
import { PlainScreen } from './PlainScreen';
import { rootRoutes } from './rootRoutes';
import type { FeatureName, RouteRow } from './routeRow';

/**
 * The features that have screens; ARCHITECTURE.md lists what each holds. A feature's `screens.ts` exports them under
 * the names of their routes. A route without one shows a plain screen.
 *
 * Nothing in the app opens these routes, neither a control nor a link: AllFetched, EmailDetails, ErrorHandle, first,
 * InsuranceCard, InsurancePlanning, MobileRecharge, NivoraLoader, NivoraMember, paymentSuccess, PolicyDetailScreen,
 * SosEmergency, Talktous, ViewPolicy, and all of `dashboard`. They stay as long as the route table keeps their names.
 */
const features: Record<FeatureName, ReturnType<typeof feature>> = {
  // Part of the app's first code, because signed-out users see it first. It has to stay small.
  intro: feature({ InitialCarouselScreen: CarouselScreen }),
  // The home first: the code that it shares with others then stands in files that hold little else.
  home: feature(() => import('@/features/home/screens')),
  onboarding: feature(() => import('@/features/onboarding/screens')),
  'home-sections': feature(() => import('@/features/home-sections/screens')),
  portfolio: feature(() => import('@/features/portfolio/screens')),
  'policy-details': feature(() => import('@/features/policy-details/screens')),
  'policy-intake': feature(() => import('@/features/policy-intake/screens')),
  'policy-review': feature(() => import('@/features/policy-review/screens')),
  family: feature(() => import('@/features/family/screens')),
  'risk-analyser': feature(() => import('@/features/risk-analyser/screens')),
  'risk-calculator': feature(() => import('@/features/risk-calculator/screens')),
  'motor-club': feature(() => import('@/features/motor-club/screens')),
  'bill-payments': feature(() => import('@/features/bill-payments/screens')),
  'payment-history': feature(() => import('@/features/payment-history/screens')),
  fastag: feature(() => import('@/features/fastag/screens')),
  sos: feature(() => import('@/features/sos/screens')),
  emergency: feature(() => import('@/features/emergency/screens')),
  credit: feature(() => import('@/features/credit/screens')),
  'access-key': feature(() => import('@/features/access-key/screens')),
  leads: feature(() => import('@/features/leads/screens')),
  dashboard: feature(() => import('@/features/dashboard/screens')),
  profile: feature(() => import('@/features/profile/screens')),
  shell: feature(() => import('./screens')),
};

/** The component that draws this route. */
export const screenOf = (name: string, row: RouteRow) => features[row.feature].screen(row.as ?? name, PlainScreen);

/** Loads the code of every feature, so that no screen has to wait for its own. */
export async function fetchFeatures() {
  await fetchAhead(Object.values(features).map(({ fetch }) => fetch));
  await fetchAhead(partFetches);
}

/** Loads what a sign-in leads through. */
export const fetchSignIn = () => fetchAhead([features.onboarding.fetch, features.home.fetch]);

/** Loads the code of one route ahead. */
export function fetchScreen(name: RouteName) {
  const { feature } = rootRoutes[name];
  if (feature) features[feature].fetch().catch(() => undefined);
}
