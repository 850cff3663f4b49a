import { useEffect, useState } from 'react';
import type { DueBill, FetchBillRequest } from '@/api/types/payments';
import { latest, sameSession } from '@/common/session';
import { fetchBillInputData, showTryAgain, useAppDispatch } from '@/store';

/** After so many milliseconds a biller counts as slow. */
const SLOW = 1000;

interface FetchState {
  isBusy: boolean;
  isSlow: boolean;
  /** The biller or the back-end refused; `reason` says why, where anybody knows. */
  hasFailed: boolean;
  reason?: string;
}

const idle: FetchState = { isBusy: false, isSlow: false, hasFailed: false };

/**
 * This form's own request for a bill. `fetch` resolves with the bill, with null where there is none, and with undefined
 * when nobody waits for it any more: the form has closed, or says something else by now.
 */
export function useBillFetch() {
  const dispatch = useAppDispatch();
  const [state, setState] = useState(idle);
  const [begin] = useState(latest);
  useEffect(() => () => void begin(), [begin]);

  const fetch = async (request: FetchBillRequest): Promise<DueBill | null | undefined> => {
    const isLatest = begin();
    const isCurrent = sameSession();
    setState({ ...idle, isBusy: true });
    const timer = setTimeout(() => isLatest() && setState({ ...idle, isBusy: true, isSlow: true }), SLOW);
    const reply = await dispatch(fetchBillInputData(request));
    clearTimeout(timer);
    if (!isLatest() || !isCurrent()) return undefined;
    const status = reply?.response?.status;
    const hasFailed = status === 400 || status === 500;
    setState({ ...idle, hasFailed, reason: status === 400 ? reply?.response?.data?.message : undefined });
    const bill = (reply?.status === 200 && reply.data.data) || null;
    // The line is down, or the answer is empty: the button alone comes back.
    if (!bill && !hasFailed) showTryAgain();
    return bill;
  };

  /** The form says something else now: neither the answer on its way nor the last refusal belongs to it. */
  const drop = () => {
    begin();
    setState(idle);
  };
  return { ...state, fetch, drop };
}
