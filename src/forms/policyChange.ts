import { type PolicyChange, type PolicyDraft, store } from '@/store';
import type { QuestionChange } from './InputRenderer';

/** The change that a form stores for an answer. A plan may also change the kind of insurance. */
export function policyChangeOf(change: QuestionChange, policy: PolicyDraft): PolicyChange {
  const { name, value, nestedObject, nestedArray, arrayItemIndex } = change;
  const place = { block: nestedObject, arrayBlock: nestedArray, arrayItemIndex };
  if (name !== 'planName') return { ...place, data: { [name]: value } };
  const plan = store.getState().catalogState.planList.find((each) => each.name === value);
  return {
    ...place,
    data: {
      planName: value,
      subCategoryId: plan?.subcategoryId ?? policy.originalSubcategoryId ?? policy.subCategoryId,
      subCategory: plan?.subCategoryName ?? policy.originalSubCategory ?? policy.subCategory,
    },
  };
}
