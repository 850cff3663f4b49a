import type { OnboardingAnswers } from '@/api/types/onboarding';
import { type RootState, useAppSelector } from '@/store';

type Given = Pick<RootState, 'saveOnboardDetails' | 'authState'>;

/** The answers so far. After a sign-in on another phone they come from the server. */
export function givenAnswers({ saveOnboardDetails: { data }, authState }: Given): OnboardingAnswers {
  return {
    insuranceCategories: data?.insuranceCategories ?? authState.obInsuranceCategories,
    policyCount: data?.policyCount ?? authState.policyCount,
    policySources: data?.policySources ?? authState.policySources,
  };
}

export function useGivenAnswers() {
  const saveOnboardDetails = useAppSelector((state) => state.saveOnboardDetails);
  const authState = useAppSelector((state) => state.authState);
  return givenAnswers({ saveOnboardDetails, authState });
}
