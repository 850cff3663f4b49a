import { useEffect, useEffectEvent, useRef } from 'react';
import { dataFor, policyRenewStatusApi, useAppDispatch, useAppSelector } from '@/store';
import { useScreenFocus } from '@/ui/useScreenFocus';
import type { PolicyView } from '../rules';

/**
 * Whether and when a premium is due, as far as the opener of the page has asked. Whoever comes back to the page may have
 * edited the policy, so it is asked for anew.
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
