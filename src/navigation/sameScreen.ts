import { navigationRef } from './navigation';

const shown = () => navigationRef.getCurrentRoute()?.key;

/** Call this before a wait. The returned function says afterwards whether the user still looks at the same screen. */
export const sameScreen = () => {
  const before = shown();
  return () => shown() === before;
};
