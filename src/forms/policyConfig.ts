import { categories } from '@/common/categories';
import { store } from '@/store';
import { getPlanDetailsAsyncAction } from '@/store/actions/catalog';
import { getEditCumViewQuestion, getQuestion } from './questions/dispatch';
import { connectQuestions } from './questions/source';
import { getStep } from './questions/steps';

connectQuestions({ getState: () => store.getState(), loadPlans: getPlanDetailsAsyncAction });

// For screens that build a list of their own. Import these from here, so that the questions are connected to the store.
export { asker, askPayment, getPlanNameQuestion } from './questions/builder';
export { copyQuestion, policyQuestionFields } from './questions/dictionary';
export { handleMotorCategory } from './questions/motor';
export type { PolicyQuestion } from './questions/question';

/** The questions of a policy's form, by its category. */
export const policyConfig = { categories, getStep, getQuestion, getEditCumViewQuestion };
