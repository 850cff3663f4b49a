import { today } from '@/common/rules/dates';
import { asker, askPayment, getPlanNameQuestion, type PolicyQuestion } from '@/forms/policyConfig';
import { choices, fiveYears } from '@/forms/questions/options';
import { type PolicyDraft, store, useAppSelector } from '@/store';

/** In the form in which they are stored. */
const everyFrequency = choices('Monthly', 'Quaterly', 'Half Yearly', 'Yearly', 'Single');

/** By the category's id. Where terms or frequencies are missing, the usual ones count. */
const payments: Partial<Record<number, Parameters<typeof askPayment>[2]>> = {
  1: { frequencies: everyFrequency },
  2: { frequencies: everyFrequency },
  3: { frequencies: choices('Yearly', 'Single'), terms: fiveYears },
};
const LIFE = 1;
const LAST_STEP = 3;

/** The questions that the wizard's steps leave open. A life policy may begin later. */
export function paidPolicyQuestions(step: number, policy: PolicyDraft): PolicyQuestion[] {
  if (step !== LAST_STEP) return [];
  const ask = asker(policy);
  return [
    getPlanNameQuestion(policy),
    ask('startDate', policy.categoryId === LIFE ? {} : { validations: { maxDate: today() } }),
    ...askPayment(ask, policy, payments[policy.categoryId ?? 0] ?? { terms: fiveYears }),
  ];
}

/** Built anew after every answer: the compiler can't see that the list is read from the store. */
export function usePaidPolicyQuestions() {
  'use no memo';
  useAppSelector(({ addPolicyState }) => addPolicyState);
  useAppSelector(({ catalogState }) => catalogState.planList);
  const { step, policyDetails } = store.getState().addPolicyState;
  return paidPolicyQuestions(step, policyDetails);
}
