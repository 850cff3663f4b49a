import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/appState';

/** "active", "background" or "inactive"; the caller is drawn again on every change. */
export const useAppStatus = () => useSyncExternalStore(appState.onChange, appState.current, appState.current);
