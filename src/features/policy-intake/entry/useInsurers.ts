import { useEffect, useEffectEvent, useState } from 'react';
import { latest } from '@/common/session';
import { useAppSelector } from '@/store';
import { getInsurersAsyncAction } from '@/store/actions';

/** The insurers that sell the chosen kind of insurance, loaded whenever that changes. */
export function useInsurers() {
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
  const start = useEffectEvent(() => void load());
  useEffect(() => start(), [subCategoryId]);

  return { insurers, dataStatus, retry: load };
}
