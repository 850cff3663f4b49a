import { useState } from 'react';
import { appNotification } from '@/api/appNotification';
import { checkFieldsError, questionMapper } from '@/common/rules/validation';
import type { QuestionChange } from '@/forms/InputRenderer';
import { policyChangeOf } from '@/forms/policyChange';
import { handleMotorCategory } from '@/forms/policyConfig';
import type { QuestionErrors } from '@/forms/QuestionRenderer';
import { useOwnPolicyDraft } from '@/forms/useOwnPolicyDraft';
import { action, useAppDispatch, useAppSelector } from '@/store';

const MOTOR = 3;

/** The vehicle of the policy in the form; undefined if the form is empty or about another kind of policy. */
export function useFormVehicle() {
  useOwnPolicyDraft();
  return useAppSelector(({ addPolicyState: { policyDetails, vehicleDetails } }) =>
    Number(policyDetails.categoryId) === MOTOR ? vehicleDetails : undefined,
  );
}

type MotorQuestions = 'motor_single_question_set' | 'move_motor_policy_type';

// The questions are built from the store, which the compiler can't see.
function useQuestions(type: MotorQuestions) {
  'use no memo';
  const policyDetails = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails);
  useAppSelector(({ catalogState }) => catalogState.planList);
  return handleMotorCategory({ type, policyDetails });
}

/** The questions about a vehicle's policy, with their answers from the store and their error messages. */
export function useVehicleForm(type: MotorQuestions) {
  const dispatch = useAppDispatch();
  const policy = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails);
  const questions = useQuestions(type);
  const [errors, setErrors] = useState<QuestionErrors>({});

  const onChange = (answer: QuestionChange) => {
    dispatch(action.addPolicyAction.savePolicyDetailsChange(policyChangeOf(answer, policy)));
    const key = answer.errorKeyName ?? answer.name;
    if (errors[key]) setErrors({ ...errors, [key]: '' });
  };

  /** Returns whether every answer is valid, and marks the others. */
  const check = () => {
    const failures = checkFieldsError(questionMapper(questions));
    setErrors(failures);
    if (!Object.keys(failures).length) return true;
    appNotification('error', 'Validation Error', 'Kindly provide valid input(s) in highlighed field(s)');
    return false;
  };

  return { policy, form: { questions, errors, onChange }, check };
}
