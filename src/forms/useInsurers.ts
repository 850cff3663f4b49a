import { useAppSelector } from '@/store';
import { getInsurersAsyncAction } from '@/store/actions';
import { useLoad } from '@/ui/useLoad';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** The insurers that sell the chosen kind of insurance. They load when the kind changes, in a screen in front. */
export function useInsurers({ isOn = true } = {}) {
  const insurers = useAppSelector(({ addPolicyState }) => addPolicyState.insurerResponseList);
  const subCategoryId = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails.subCategoryId);
  const isFocused = useScreenFocus();
  const { dataStatus, retry } = useLoad(getInsurersAsyncAction, isOn && isFocused && (subCategoryId ?? null));
  return { insurers, dataStatus, retry };
}
