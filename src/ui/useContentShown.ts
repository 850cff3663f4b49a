import { useState } from 'react';
import { useOverlayOpen } from './Overlay';

/**
 * Whether a screen's content is drawn, or what tells of its load. Once drawn it stays while one of its sheets is open:
 * the sheet would go with it.
 */
export function useContentShown(isReady: boolean) {
  const isSheetOpen = useOverlayOpen();
  const [wasShown, setWasShown] = useState(false);
  const isShown = isReady || (isSheetOpen && wasShown);
  if (isShown !== wasShown) setWasShown(isShown);
  return isShown;
}
