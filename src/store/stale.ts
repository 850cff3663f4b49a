import { validateReloadTime } from '@/common/reload';
import { store } from '.';

/**
 * Whether data that was loaded at this time has to be loaded again: because of its age, or because the app was opened
 * since.
 */
export const isStale = (lastLoaded: number | null | undefined, allowedTimeInterval: number, callOnAppOpen = true) =>
  validateReloadTime({
    lastLoaded,
    allowedTimeInterval,
    callOnAppOpen,
    appOpenTimeStamp: store.getState().permissionState.appOpenTimeStamp,
  });
