import { useSyncExternalStore } from 'react';
import { dayStart } from '@/common/clock';
import { appState } from '@/platform/appState';

/**
 * The day's first millisecond, for a component that counts days. It is drawn again when the user comes back on another
 * day. With `now()` it would keep its first count, because the React Compiler knows of no change.
 */
export const useToday = () => useSyncExternalStore(appState.onChange, dayStart, dayStart);
