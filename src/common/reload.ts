import { now } from './clock';

/**
 * Whether a stored data set has to be fetched again: never loaded, older than its interval,
 * or loaded before the app was last opened. Times are in milliseconds; a `lastLoaded` of 0 asks for a new load.
 */
export function validateReloadTime({
  lastLoaded,
  allowedTimeInterval,
  callOnAppOpen,
  appOpenTimeStamp,
}: {
  lastLoaded: number | null | undefined;
  allowedTimeInterval: number;
  callOnAppOpen: boolean;
  appOpenTimeStamp: number;
}) {
  if (!lastLoaded) return true;
  if (callOnAppOpen && appOpenTimeStamp > lastLoaded) return true;
  const age = now() - lastLoaded;
  // A stamp from the future was set while the phone's date was wrong.
  return age < 0 || age > allowedTimeInterval;
}
