import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { navigationRef } from './navigation';

/** Gives true when it has dealt with the press. */
export type BackHandler = () => boolean;

/** In the order in which they registered; the latest is asked first, and overlays before screens. */
const handlers = { overlay: [] as BackHandler[], screen: [] as BackHandler[] };

export function onBackPress(handler: BackHandler, whose: keyof typeof handlers = 'screen') {
  const list = handlers[whose];
  list.push(handler);
  return () => {
    list.splice(list.lastIndexOf(handler), 1);
  };
}

const ask = (list: BackHandler[]) => list.toReversed().some((handler) => handler());

/** Escape means the overlay on top, never the screen beneath it. */
export const pressEscape = () => ask(handlers.overlay);

export const pressBack = () => ask(handlers.overlay) || ask(handlers.screen);

/** The whole of what the phone's back button does. Gives false where there is nothing to go back to. */
export function goBack() {
  if (pressBack()) return true;
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** The phone's back button while the calling screen has the focus; what `handler` leaves goes back as usual. */
export function useBackPress(handler: BackHandler) {
  const navigation = useNavigation();
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => onBackPress(() => navigation.isFocused() && latest.current()), [navigation]);
}
