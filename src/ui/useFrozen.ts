import { useState } from 'react';
import { useOverlayOpen } from './Overlay';

/** The value as it was when a sheet of the screen opened, until that is closed: what holds the sheet stays as it is. */
export function useFrozen<Value>(value: Value) {
  const isSheetOpen = useOverlayOpen();
  const [held, setHeld] = useState<{ value: Value }>({ value });
  if (isSheetOpen || held.value === value) return held.value;
  setHeld({ value });
  return value;
}
