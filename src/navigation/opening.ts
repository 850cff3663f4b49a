import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** The number of each opening. Its key is the parameters object, because every `navigate` brings a new one. */
const numbers = new WeakMap<object, number>();
let last = 0;

function numberOf(params: object | undefined) {
  if (!params) return 0;
  if (!numbers.has(params)) {
    last += 1;
    numbers.set(params, last);
  }
  return numbers.get(params)!;
}

/** Identifies one opening of a screen. A second link to the open screen is another opening. */
export const openingOf = ({ key, params }: { key: string; params?: object }) => `${key} ${numberOf(params)}`;

/** For a screen that changes its own parameters: this is no new opening. */
export function keepOpening(before: object | undefined, after: object | undefined) {
  if (after) numbers.set(after, numberOf(before));
}

/**
 * The opening of the calling component's screen. Use it as the `key` of the screen's content, if every link has to reset
 * that, even the same link again.
 */
export function useOpening() {
  const route = useContext(NavigationRouteContext);
  return route && openingOf(route);
}
