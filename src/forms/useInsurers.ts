import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { latest } from '@/common/session';
import { useAppSelector } from '@/store';
import { getInsurersAsyncAction } from '@/store/actions';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** The insurers that sell the chosen kind of insurance, loaded whenever that has changed and the screen is seen. */
export function useInsurers({ isOn = true } = {}) {
  const insurers = useAppSelector(({ addPolicyState }) => addPolicyState.insurerResponseList);
  const subCategoryId = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails.subCategoryId);
  const [dataStatus, setDataStatus] = useState({ loading: true, hasError: false });
  const [begin] = useState(latest);

  const load = async () => {
    const isLast = begin();
    setDataStatus({ loading: true, hasError: false });
    const hasError = await getInsurersAsyncAction().then(
      () => false,
      () => true,
    );
    if (isLast()) setDataStatus({ loading: false, hasError });
  };
  const isFocused = useScreenFocus();
  const loadedFor = useRef<unknown>(null);
  const start = useEffectEvent(() => {
    if (!isOn || !isFocused || loadedFor.current === subCategoryId) return;
    loadedFor.current = subCategoryId;
    void load();
  });
  useEffect(() => start(), [isFocused, subCategoryId]);

  return { insurers, dataStatus, retry: load };
}
