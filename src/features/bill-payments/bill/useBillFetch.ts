import { useEffect, useState } from 'react';
import type { DueBill, FetchBillRequest } from '@/api/types/payments';
import { fetchBillInputData, paymentHistoryApi, showTryAgain, useAppDispatch } from '@/store';
import { useBusy } from '@/ui/useBusy';

/** After so many milliseconds a biller counts as slow. */
const SLOW = 1000;

/**
 * The request for a bill by what a form says. Once it says something else, neither the answer on its way nor the last
 * refusal belongs to it.
 */
export function useBillFetch(form: string) {
  const dispatch = useAppDispatch();
  const [isBusy, run] = useBusy(form);
  const [isSlow, setIsSlow] = useState(false);
  const [refusal, setRefusal] = useState<{ form: string; reason?: string }>();

  useEffect(() => {
    if (!isBusy) return;
    const timer = setTimeout(() => setIsSlow(true), SLOW);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isBusy]);

  const send = async (request: FetchBillRequest) => {
    const reply = await dispatch(fetchBillInputData(request));
    // The biller's list of accounts, which may lie beneath, has a new one now.
    if (reply?.status === 200) void dispatch(paymentHistoryApi(request.billerId));
    return reply;
  };

  /** `onAnswer` gets null where there is no bill. */
  const fetch = (request: FetchBillRequest, onAnswer: (bill: DueBill | null) => void) => {
    setRefusal(undefined);
    return run(() => send(request), {
      show: (reply) => {
        const { status, data } = reply?.response ?? {};
        const isRefused = status === 400 || status === 500;
        const bill = (reply?.status === 200 && reply.data.data) || null;
        if (isRefused) setRefusal({ form, reason: status === 400 ? data?.message : undefined });
        // The line is down, or the answer is empty: the button alone comes back.
        else if (!bill) showTryAgain();
        onAnswer(bill);
      },
    });
  };

  const isRefused = refusal?.form === form;
  return {
    isBusy,
    isSlow,
    /** The biller or the back-end refused; `reason` says why, where anybody knows. */
    hasFailed: isRefused,
    reason: isRefused ? refusal.reason : undefined,
    fetch,
  };
}
