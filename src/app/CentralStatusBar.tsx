import { useEffect } from 'react';
import { statusBar } from '@/platform/statusBar';
import { useAppSelector } from '@/store';

/** The screens draw beneath a transparent bar and say which icons can be seen on them. */
export function CentralStatusBar() {
  const isDark = useAppSelector(({ authState }) => authState.statusBar?.dark === true);
  useEffect(() => statusBar.setStyle(isDark ? 'light' : 'dark'), [isDark]);
  return null;
}
