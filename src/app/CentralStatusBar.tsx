import { useEffect } from 'react';
import { statusBar } from '@/platform/statusBar';
import { useAppSelector } from '@/store';
import { useIsSignedIn } from './useIsSignedIn';

/** The screens draw beneath a transparent bar and say which icons can be seen on them. The cover of a locked app is dark. */
export function CentralStatusBar() {
  const isScreenDark = useAppSelector(({ authState }) => authState.statusBar?.dark === true);
  const isUnlocked = useAppSelector(({ authState }) => authState.phoneLoginAccess);
  const isLocked = useIsSignedIn() && !isUnlocked;
  const isDark = isScreenDark || isLocked;
  useEffect(() => statusBar.setStyle(isDark ? 'light' : 'dark'), [isDark]);
  return null;
}
