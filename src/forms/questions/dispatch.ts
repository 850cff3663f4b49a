import type { QuestionRequest } from './builder';
import { handleHealthCategory } from './health';
import { handleLifeCategory } from './life';
import { handleMotorCategory } from './motor';
import { handleOtherCategory } from './other';
import type { PolicyQuestion } from './question';
import { source } from './source';

const handlers: Record<number, (request: QuestionRequest) => PolicyQuestion[]> = {
  1: handleLifeCategory,
  2: handleHealthCategory,
  3: handleMotorCategory,
};

const dispatch = (request: QuestionRequest) =>
  (handlers[Number(request.policyDetails?.categoryId)] ?? handleOtherCategory)(request);

/** The questions of the present step of the manual entry. */
export function getQuestion() {
  const { step = 0, policyDetails, familyMemberId, insuredMemberDetailsList } = source.getState().addPolicyState ?? {};
  return dispatch({ type: step, policyDetails, familyMemberId, insuredMemberDetailsList });
}

/** The sections of a stored policy. With "confirm" they show the policy that is being entered. */
export function getEditCumViewQuestion(mode: string, displayType: string) {
  const { addPolicyState, editCumViewPolicyState } = source.getState();
  const { policyDetails, familyMemberId } = (mode === 'confirm' ? addPolicyState : editCumViewPolicyState) ?? {};
  return dispatch({ type: `editCumView_${mode}`, policyDetails, familyMemberId, displayType });
}
