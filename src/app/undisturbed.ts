import { navigationRef } from '@/navigation/navigation';

/** Where nothing of the app's own may come between: a payment, and help in an emergency. */
const busy = ['PaymentHandlerScreen', 'SosNavigator'];

/** Also before the first screen is there, which may be one of these. */
const isBusy = () => {
  const root = navigationRef.isReady() && navigationRef.getRootState();
  return !root || busy.includes(root.routes[root.index]!.name);
};

/** For what can wait until the user is through. */
export const undisturbed = () =>
  new Promise<void>((resolve) => {
    if (!isBusy()) return resolve();
    const stop = navigationRef.addListener('state', () => {
      if (isBusy()) return;
      stop();
      resolve();
    });
  });
