import { categories } from '@/common/categories';
import { store } from '@/store';
import { getPlanDetailsAsyncAction } from '@/store/actions/catalog';
import { getEditCumViewQuestion, getQuestion } from './questions/dispatch';
import { connectQuestions } from './questions/source';
import { getStep } from './questions/steps';

connectQuestions({ getState: () => store.getState(), loadPlans: getPlanDetailsAsyncAction });

// The screens that build a list without the dispatcher take these from here, where the questions have their store.
export { asker, askPayment, getPlanNameQuestion } from './questions/builder';
export { copyQuestion, policyQuestionFields } from './questions/dictionary';
export { handleMotorCategory } from './questions/motor';
export type { PolicyQuestion } from './questions/question';

/** What a policy's form asks, by its category: the one way in to the questions. */
export const policyConfig = { categories, getStep, getQuestion, getEditCumViewQuestion };
