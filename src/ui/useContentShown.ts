import { useState } from 'react';
import { useOverlayOpen } from './Overlay';

/**
 * Whether a screen draws its content, or the state of its load. Drawn content stays while one of its sheets is open:
 * the sheet would close with it.
 */
export function useContentShown(isReady: boolean) {
  const isSheetOpen = useOverlayOpen();
  const [wasShown, setWasShown] = useState(false);
  const isShown = isReady || (isSheetOpen && wasShown);
  if (isShown !== wasShown) setWasShown(isShown);
  return isShown;
}
