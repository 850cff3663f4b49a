import { accessKey } from './accessKey/routes';
import { creditCards } from './creditCards/routes';
import { creditScore } from './creditScore/routes';
import { familyMembers } from './familyMembers/routes';
import { familyReview } from './familyReview/routes';
import { home } from './home/routes';
import type { Route } from './http';
import { leads } from './leads/routes';
import { maps } from './maps/routes';
import { motorClub } from './motorClub/routes';
import { onboarding } from './onboarding/routes';
import { payments } from './payments/routes';
import { policies } from './policies/routes';
import { policyImports } from './policyImports/routes';
import { profile } from './profile/routes';
import { riskCalculator } from './riskCalculator/routes';
import { signIn } from './signIn/routes';
import { sos } from './sos/routes';

/**
 * Every endpoint, by the groups of `src/api/calls`. A group's folder has its `routes.ts`, the `rules.ts` behind them
 * and a `state.ts` with what an account keeps for it. `plain(…)` marks an endpoint that no feature needs yet: replace
 * it by `get` or `post` with the same path.
 */
export const routes: Route[] = [
  ...signIn,
  ...onboarding,
  ...home,
  ...policies,
  ...policyImports,
  ...familyReview,
  ...familyMembers,
  ...accessKey,
  ...motorClub,
  ...payments,
  ...sos,
  ...maps,
  ...creditScore,
  ...creditCards,
  ...riskCalculator,
  ...leads,
  ...profile,
];
