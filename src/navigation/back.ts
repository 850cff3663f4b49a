import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { navigationRef } from './navigation';

/** Returns true if it has handled the press. */
export type BackHandler = () => boolean;

/** In the order of registration. The latest handler is called first, and overlays come before screens. */
const handlers = { overlay: [] as BackHandler[], screen: [] as BackHandler[] };

export function onBackPress(handler: BackHandler, whose: keyof typeof handlers = 'screen') {
  const list = handlers[whose];
  list.push(handler);
  return () => {
    list.splice(list.lastIndexOf(handler), 1);
  };
}

const ask = (list: BackHandler[]) => list.toReversed().some((handler) => handler());

/** The Escape key closes the topmost overlay, never the screen beneath. */
export const pressEscape = () => ask(handlers.overlay);

export const pressBack = () => ask(handlers.overlay) || ask(handlers.screen);

/** Does all that the phone's back button does. Returns false if there is nothing to go back to. */
export function goBack() {
  if (pressBack()) return true;
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** Handles the phone's back button while the calling screen has the focus. If `handler` returns false, the app goes back. */
export function useBackPress(handler: BackHandler) {
  const navigation = useNavigation();
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => onBackPress(() => navigation.isFocused() && latest.current()), [navigation]);
}
