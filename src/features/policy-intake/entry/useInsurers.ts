import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { latest } from '@/common/session';
import { useAppSelector } from '@/store';
import { getInsurersAsyncAction } from '@/store/actions';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** The insurers that sell the chosen kind of insurance, loaded by the step in front whenever that kind changes. */
export function useInsurers({ isOn }: { isOn: boolean }) {
  const insurers = useAppSelector(({ addPolicyState }) => addPolicyState.insurerResponseList);
  const subCategoryId = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails.subCategoryId);
  const isFocused = useScreenFocus();
  const [dataStatus, setDataStatus] = useState({ loading: isOn, hasError: false });
  const [begin] = useState(latest);
  const loadedFor = useRef<number>(undefined);

  const load = async () => {
    const isLast = begin();
    loadedFor.current = subCategoryId;
    setDataStatus({ loading: true, hasError: false });
    const hasError = await getInsurersAsyncAction().then(
      () => false,
      () => true,
    );
    if (isLast()) setDataStatus({ loading: false, hasError });
  };
  const start = useEffectEvent(() => {
    if (loadedFor.current !== subCategoryId) void load();
  });
  useEffect(() => {
    if (isOn && isFocused) start();
  }, [isOn, isFocused, subCategoryId]);

  return { insurers, dataStatus, retry: load };
}
