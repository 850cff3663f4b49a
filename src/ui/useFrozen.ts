import { useState } from 'react';
import { useOverlayOpen } from './Overlay';

/**
 * Gives the same value for as long as a sheet of the screen is open, so that a reload doesn't remove the sheet's
 * parent.
 */
export function useFrozen<Value>(value: Value) {
  const isSheetOpen = useOverlayOpen();
  const [held, setHeld] = useState<{ value: Value }>({ value });
  if (isSheetOpen || held.value === value) return held.value;
  setHeld({ value });
  return value;
}
