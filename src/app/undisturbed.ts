import { useSyncExternalStore } from 'react';
import { navigationRef } from '@/navigation/navigation';

/** The routes of payments and emergencies, which no dialog may interrupt. */
const busy = ['PaymentHandlerScreen', 'SosNavigator'];

/** Undefined before the first screen is there, which may be one of these. */
const isBusy = () => {
  const root = navigationRef.isReady() && navigationRef.getRootState();
  return root ? busy.includes(root.routes[root.index]!.name) : undefined;
};

/** Whether the user is on none of these routes, so that a dialog may show. */
export const useUndisturbed = () =>
  useSyncExternalStore(
    (listener) => navigationRef.addListener('state', listener),
    () => !isBusy(),
  );

/** Resolves once the user has left these routes: for dialogs that can wait. */
export const undisturbed = () =>
  new Promise<void>((resolve) => {
    if (isBusy() === false) return resolve();
    const stop = navigationRef.addListener('state', () => {
      if (isBusy() !== false) return;
      stop();
      resolve();
    });
  });
