import { navigationRef } from '@/navigation/navigation';

/** The routes of payments and emergencies, which no dialog may interrupt. */
const busy = ['PaymentHandlerScreen', 'SosNavigator'];

/** True before the first screen is there too, as that may be one of these. */
const isBusy = () => {
  const root = navigationRef.isReady() && navigationRef.getRootState();
  return !root || busy.includes(root.routes[root.index]!.name);
};

/** Resolves once the user has left these routes: for dialogs that can wait. */
export const undisturbed = () =>
  new Promise<void>((resolve) => {
    if (!isBusy()) return resolve();
    const stop = navigationRef.addListener('state', () => {
      if (isBusy()) return;
      stop();
      resolve();
    });
  });
