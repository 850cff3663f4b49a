import type { Route } from '../http';
import { onboarding } from './onboarding';
import { signIn } from './signIn';

/** Every endpoint. The ones that still answer with an empty success are written with `plain`. */
export const routes: Route[] = [...signIn, ...onboarding];
