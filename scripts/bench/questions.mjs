// The questions of a policy form, which are built anew after every answer.
import { require as load } from 'tsx/cjs/api';

const { getEditCumViewQuestion } = load('../../src/forms/questions/dispatch.ts', import.meta.url);
const { connectQuestions } = load('../../src/forms/questions/source.ts', import.meta.url);

const MOTOR = 3;

/** How long a hundred lists of questions take, and a hundred copies of one. */
export function questionLists() {
  const state = { editCumViewPolicyState: { policyDetails: { categoryId: MOTOR } } };
  connectQuestions({ getState: () => state, loadPlans: async () => undefined });
  const build = () => getEditCumViewQuestion('normal', 'edit');
  const list = build();
  const hundred = (work) => {
    const started = performance.now();
    for (let count = 0; count < 100; count += 1) work();
    return performance.now() - started;
  };
  return [hundred(build), hundred(() => JSON.parse(JSON.stringify(list)))];
}
