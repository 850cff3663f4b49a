import { CarouselScreen } from '@/features/onboarding/signIn/CarouselScreen';
import type { RouteName } from '@/navigation/routes';
import { fetchAhead, partFetches } from '@/ui/fetchAhead';
import { feature } from './feature';
import { PlainScreen } from './PlainScreen';
import { rootRoutes } from './rootRoutes';
import type { FeatureName, RouteRow } from './routeRow';

/**
 * The features that have screens. A feature's `screens.ts` exports them under the names of their routes;
 * a route without one shows a plain screen.
 *
 * Nothing in the app opens these routes, neither a control nor a link: AllFetched, EmailDetails, ErrorHandle, first,
 * InsuranceCard, InsurancePlanning, MobileRecharge, NivoraLoader, NivoraMember, paymentSuccess, PolicyDetailScreen,
 * SosEmergency, Talktous, ViewPolicy, and all of `dashboard`. They hold what was asked for by name; look here before you
 * polish one.
 */
const features: Record<FeatureName, ReturnType<typeof feature>> = {
  // What a signed-out user sees first comes with the app's first code, and has to stay small.
  intro: feature({ InitialCarouselScreen: CarouselScreen }),
  // The tab bar and the home tab: header, tiles with their panels, and the frame that the sections stand in.
  // The home first: the code that it shares with others then stands in files that hold little else.
  home: feature(() => import('@/features/home/screens')),
  // From the mobile number to the home: code, sign-up, its questions and its first sources.
  onboarding: feature(() => import('@/features/onboarding/screens')),
  // The sections below the home's panels, in the order that the server gives. The quiz among them is `quiz`.
  'home-sections': feature(() => import('@/features/home-sections/screens')),
  // The lists: the user's and the family's policies, and "Know your policy".
  portfolio: feature(() => import('@/features/portfolio/screens')),
  // One policy, or an employer's cover.
  'policy-details': feature(() => import('@/features/policy-details/screens')),
  // How a policy comes in: typed, uploaded, by mail, DigiLocker or forwarding, and how it is corrected.
  'policy-intake': feature(() => import('@/features/policy-intake/screens')),
  // What an import has found: policies to confirm, people to add, documents that were rejected.
  'policy-review': feature(() => import('@/features/policy-review/screens')),
  // The tab of the family, and the sheet in which members are added and edited everywhere.
  family: feature(() => import('@/features/family/screens')),
  // The short questionnaire about risk (five questions in the sign-up, twelve later), its report and its lead.
  'risk-analyser': feature(() => import('@/features/risk-analyser/screens')),
  // The older wizard with one page for each figure. Only a banner after a booked call opens it.
  'risk-calculator': feature(() => import('@/features/risk-calculator/screens')),
  // The vehicles: how they are added, their papers and policies.
  'motor-club': feature(() => import('@/features/motor-club/screens')),
  // To pay: billers, bills, plans, premiums and the checkout.
  'bill-payments': feature(() => import('@/features/bill-payments/screens')),
  // What was paid: lists, receipts, disputes, and premiums paid elsewhere.
  'payment-history': feature(() => import('@/features/payment-history/screens')),
  // What a vehicle has besides its policy: FASTag, fines and pollution certificate.
  fastag: feature(() => import('@/features/fastag/screens')),
  // The alert to one's own contacts: buying it, choosing them, raising it.
  sos: feature(() => import('@/features/sos/screens')),
  // The help around: hospitals, garages, the insurer's numbers, the chat. It needs no set-up.
  emergency: feature(() => import('@/features/emergency/screens')),
  // Credit cards with their covers, and the credit score.
  credit: feature(() => import('@/features/credit/screens')),
  // The policies that somebody of the family may see in an emergency.
  'access-key': feature(() => import('@/features/access-key/screens')),
  // To be called by an adviser: the forms, the free times, and "Talk to us".
  leads: feature(() => import('@/features/leads/screens')),
  // The older summary of the portfolio. Nothing opens it.
  dashboard: feature(() => import('@/features/dashboard/screens')),
  // The user's own record, settings, support.
  profile: feature(() => import('@/features/profile/screens')),
  // The app's own pages, such as the viewer for documents.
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
