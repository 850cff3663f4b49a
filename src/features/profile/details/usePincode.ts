import { useEffect, useEffectEvent, useState } from 'react';
import type { PincodePlace, UserProfile } from '@/api/types/profile';
import { pincodeApiCall, useAppDispatch } from '@/store';
import { useBusy } from '@/ui/useBusy';

export const CODE_LENGTH = 6;

/** The PIN code of a form, and the place to which it belongs. */
export function usePincode({ pincode, city, state }: UserProfile) {
  const dispatch = useAppDispatch();
  const own = pincode ? String(pincode) : '';
  const [typed, type] = useState<string>();
  const text = typed ?? own;
  const isChanged = text !== own;
  const isWhole = isChanged && text.length === CODE_LENGTH;
  /** The result of the look-up: the place, null if the server knows none, undefined after a failure. */
  const [answer, setAnswer] = useState<{ code: string; place?: PincodePlace | null }>();
  const [, run] = useBusy(text);

  const ask = async () => {
    const reply = await dispatch(pincodeApiCall(text));
    if (reply?.status === 200) return { code: text, place: reply.data.data ?? null };
    const isUnknown = !!reply?.response && reply.response.status < 500;
    return { code: text, place: isUnknown ? null : undefined };
  };
  const look = () => {
    setAnswer(undefined);
    void run(ask, { show: setAnswer });
  };
  const start = useEffectEvent(look);
  useEffect(() => {
    if (isWhole) start();
  }, [isWhole, text]);

  const isAnswered = answer?.code === text;
  const found = isAnswered ? answer.place : undefined;
  const place = isChanged ? { city: found?.city ?? null, state: found?.state ?? null } : { city, state };
  return {
    text,
    type,
    look,
    isChanged,
    /** Whole, or emptied. */
    isComplete: isWhole || !isChanged || !text,
    isLooking: isWhole && !isAnswered,
    hasFailed: isWhole && isAnswered && found === undefined,
    place,
    /** To be saved. */
    change: isChanged ? { pincode: text || null, ...place } : {},
  };
}
