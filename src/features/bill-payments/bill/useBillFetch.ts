import { useEffect, useRef, useState } from 'react';
import type { DueBill, FetchBillRequest } from '@/api/types/payments';
import { sameSession } from '@/common/session';
import { fetchBillInputData, useAppDispatch } from '@/store';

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
 * This form's own request for a bill. What others have asked for and what comes after the form has closed is nothing for
 * it: `fetch` resolves with the bill alone that belongs on the screen.
 */
export function useBillFetch() {
  const dispatch = useAppDispatch();
  const [state, setState] = useState(idle);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const fetch = async (request: FetchBillRequest): Promise<DueBill | undefined> => {
    const isCurrent = sameSession();
    setState({ ...idle, isBusy: true });
    const timer = setTimeout(() => isOpen.current && setState({ ...idle, isBusy: true, isSlow: true }), SLOW);
    const reply = await dispatch(fetchBillInputData(request));
    clearTimeout(timer);
    if (!isOpen.current || !isCurrent()) return undefined;
    const status = reply?.response?.status;
    const hasFailed = status === 400 || status === 500;
    setState({ ...idle, hasFailed, reason: status === 400 ? reply?.response?.data?.message : undefined });
    return (reply?.status === 200 && reply.data.data) || undefined;
  };
  return { ...state, isOpen: () => isOpen.current, fetch };
}
