import { useState } from 'react';
import type { UserProfile } from '@/api/types/profile';
import { dataFor, pincodeApiCall, useAppDispatch, useAppSelector } from '@/store';

export const CODE_LENGTH = 6;

/** The PIN code of a form, with the place that belongs to it. */
export function usePincode({ pincode, city, state }: UserProfile) {
  const dispatch = useAppDispatch();
  const own = pincode ? String(pincode) : '';
  const [text, setText] = useState(own);
  const found = useAppSelector((root) => dataFor(root.pincode, text))?.payload.data;
  const isLoading = useAppSelector((root) => root.pincode.isLoading);
  const isChanged = text !== own;

  const change = (typed: string) => {
    const code = typed.replace(/\D/g, '');
    setText(code);
    if (code.length === CODE_LENGTH && code !== own) dispatch(pincodeApiCall(code));
  };

  return {
    text,
    change,
    isChanged,
    /** Whole, or emptied. */
    isComplete: !isChanged || !text || text.length === CODE_LENGTH,
    isLooking: isChanged && text.length === CODE_LENGTH && isLoading,
    /** To be saved. A code whose place isn't found has none. */
    place: isChanged
      ? { pincode: text || null, city: found?.city ?? null, state: found?.state ?? null }
      : { pincode: own || pincode, city, state },
  };
}
