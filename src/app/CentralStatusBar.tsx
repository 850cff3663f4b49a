import { useEffect } from 'react';
import { statusBar } from '@/platform/statusBar';
import { useAppSelector } from '@/store';
import { useIsSignedIn } from './useIsSignedIn';

/** The bar is transparent, so each screen sets icons that can be seen on it. The cover of a locked app is dark. */
export function CentralStatusBar() {
  const isScreenDark = useAppSelector(({ authState }) => authState.statusBar?.dark === true);
  const isUnlocked = useAppSelector(({ authState }) => authState.phoneLoginAccess);
  const isLocked = useIsSignedIn() && !isUnlocked;
  const isDark = isScreenDark || isLocked;
  useEffect(() => statusBar.setStyle(isDark ? 'light' : 'dark'), [isDark]);
  return null;
}
