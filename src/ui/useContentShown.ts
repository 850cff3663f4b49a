import { useEffect, useState } from 'react';
import { useOverlayOpen } from './Overlay';

/**
 * Whether a screen's content is drawn, or what tells of its load. A reload comes unasked, and would take away the sheets
 * that the content has opened, with all that the user did in them: while one is open the content stays. It is held back
 * from the first drawing, which doesn't know yet of the load that it starts.
 */
export function useContentShown(isBusy: boolean) {
  const isSheetOpen = useOverlayOpen();
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => setHasStarted(true), []);
  const [wasShown, setWasShown] = useState(false);
  const isShown = hasStarted && (!isBusy || (isSheetOpen && wasShown));
  if (isShown !== wasShown) setWasShown(isShown);
  return isShown;
}
