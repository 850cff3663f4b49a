import { useEffect } from 'react';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** White icons on the status bar while the user has no policies yet. */
export function useHomeStatusBar() {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const hasPolicies = useAppSelector(({ homeState }) => homeState.dashboardData?.selfPortfolio?.showNoPolicy === false);
  const dark = isFocused && !hasPolicies;
  useEffect(() => {
    dispatch(action.authAction.statusBarAction({ transparent: true, dark }));
  }, [dispatch, dark]);
}
