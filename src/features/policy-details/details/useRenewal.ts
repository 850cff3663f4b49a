import { useEffect, useEffectEvent, useRef } from 'react';
import { dataFor, policyRenewStatusApi, useAppDispatch, useAppSelector } from '@/store';
import { useScreenFocus } from '@/ui/useScreenFocus';
import type { PolicyView } from '../rules';

/**
 * Whether and when a premium is due. The screen that opens the page loads this. It is loaded again when the user comes
 * back to the page, because the policy may have been edited.
 */
export function useRenewal({ policy: { policyId }, familyMemberId }: PolicyView) {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const renewal = useAppSelector(
    ({ policyRenewalStatus }) => dataFor(policyRenewalStatus, policyId, familyMemberId)?.data,
  );

  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(() => {
    if (renewal && policyId !== undefined) void dispatch(policyRenewStatusApi(policyId, familyMemberId));
  });
  useEffect(() => {
    if (isFocused && wasLeft.current) comeBack();
    wasLeft.current = !isFocused;
  }, [isFocused]);
  return renewal;
}
