import type { RouteName } from '@/navigation/routes';
import { store } from '@/store';
import { hasSignedUp } from '@/store/slices/auth';
import { rootRoutes } from './rootRoutes';

const features: (string | undefined)[] = ['intro', 'onboarding', 'risk-analyser'];

/** Whether a route of the root stack is a page of the user's sign-up. The home opens the same pages with `fromOB`. */
export const isSignUp = ({ name, params }: { name: string; params?: object }) =>
  !hasSignedUp(store.getState().authState) &&
  features.includes(rootRoutes[name as RouteName]?.feature) &&
  !(params as { fromOB?: boolean } | undefined)?.fromOB;
