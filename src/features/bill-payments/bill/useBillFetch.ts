import { useEffect, useState } from 'react';
import type { DueBill, FetchBillRequest } from '@/api/types/payments';
import { fetchBillInputData, paymentHistoryApi, showTryAgain, useAppDispatch } from '@/store';
import { useBusy } from '@/ui/useBusy';

/** A biller counts as slow after this many milliseconds. */
const SLOW = 1000;

/**
 * Asks a biller for the bill of a form. When the form changes, an answer that is still on its way is dropped, and so is
 * the last refusal.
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
    // The biller has a new account now, and its list of accounts may lie beneath.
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
        // The line is down, or the answer is empty: no reason is shown beside the button.
        else if (!bill) showTryAgain();
        onAnswer(bill);
      },
    });
  };

  const isRefused = refusal?.form === form;
  return {
    isBusy,
    isSlow,
    /** The biller or the back-end refused. `reason` is missing where the refusal came without one. */
    hasFailed: isRefused,
    reason: isRefused ? refusal.reason : undefined,
    fetch,
  };
}
