import type { Route } from '../http';
import { accessKey } from './accessKey';
import { creditCards } from './creditCards';
import { creditScore } from './creditScore';
import { familyMembers } from './familyMembers';
import { familyReview } from './familyReview';
import { home } from './home';
import { leads } from './leads';
import { maps } from './maps';
import { motorClub } from './motorClub';
import { onboarding } from './onboarding';
import { payments } from './payments';
import { policies } from './policies';
import { policyImports } from './policyImports';
import { profile } from './profile';
import { riskCalculator } from './riskCalculator';
import { signIn } from './signIn';
import { sos } from './sos';

/**
 * Every endpoint, one file for each group. A group's file writes `plain(…)` for what no feature has built yet; to build
 * it, put `get` or `post` with the same path in its place and give `Account` what it has to remember.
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
