import { useAppSelector } from '@/store';
import { getInsurersAsyncAction } from '@/store/actions';
import { useLoad } from '@/ui/useLoad';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** The insurers that sell the chosen kind of insurance. They load when the kind changes, in a screen in front. */
export function useInsurers({ isOn = true } = {}) {
  const held = useAppSelector(({ addPolicyState }) => addPolicyState.insurerResponseList);
  const subCategoryId = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails.subCategoryId);
  const isFocused = useScreenFocus();
  const { reply, dataStatus, retry } = useLoad(getInsurersAsyncAction, isOn && isFocused && (subCategoryId ?? null));
  // The store may hold the insurers of another form when the reply comes.
  return { insurers: reply?.data.data ?? held, dataStatus, retry };
}
