import { navigationRef } from './navigation';

const shown = () => navigationRef.getCurrentRoute()?.key;

/** Call it before a wait; what it gives tells afterwards whether the user still looks at the same screen. */
export const sameScreen = () => {
  const before = shown();
  return () => shown() === before;
};
