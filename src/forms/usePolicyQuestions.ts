import { useAppSelector } from '@/store';
import { policyConfig } from './policyConfig';

// The lists are built from the store. The compiler can't see that, and would keep the first list.

/** The questions of the manual-entry step, built anew after every answer. */
export function useStepQuestions() {
  'use no memo';
  useAppSelector(({ addPolicyState }) => addPolicyState);
  useAppSelector(({ catalogState }) => catalogState.planList);
  return policyConfig.getQuestion();
}

/** The sections of a policy that is shown or edited. */
export function useViewQuestions(mode: string, displayType: string) {
  'use no memo';
  useAppSelector((state) => (mode === 'confirm' ? state.addPolicyState : state.editCumViewPolicyState));
  useAppSelector(({ catalogState }) => catalogState.planList);
  return policyConfig.getEditCumViewQuestion(mode, displayType);
}
