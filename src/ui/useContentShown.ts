import { useEffect, useState } from 'react';
import { useOverlayOpen } from './Overlay';

/**
 * Whether a screen's content is drawn, or what tells of its load. Busy means loading or failed, `isHeld` that there is
 * something to draw: that stays, with its open sheets, whatever a reload does. Otherwise the content is held back from
 * the first drawing, which doesn't know yet of the load that it starts; and once drawn it stays while a sheet is open.
 */
export function useContentShown(isBusy: boolean, isHeld: boolean) {
  const isSheetOpen = useOverlayOpen();
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => setHasStarted(true), []);
  const [wasShown, setWasShown] = useState(false);
  const isShown = isHeld || (hasStarted && !isBusy) || (isSheetOpen && wasShown);
  if (isShown !== wasShown) setWasShown(isShown);
  return isShown;
}
