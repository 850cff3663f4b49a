import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { action, useAppDispatch } from '@/store';

/** White icons on the status bar while the calling screen has the focus and is dark at its top. */
export function useWhiteStatusIcons(isDark = true) {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      // After the screen that lost the focus has set the bar for the last time.
      const timer = setTimeout(() => dispatch(action.authAction.statusBarAction({ transparent: true, dark: isDark })));
      return () => {
        clearTimeout(timer);
        dispatch(action.authAction.statusBarAction({ transparent: true, dark: false }));
      };
    }, [dispatch, isDark]),
  );
}
