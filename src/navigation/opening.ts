import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Numbers of openings, by the parameters that each `navigate` to an open screen brings anew. */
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

/** Names one opening of a screen: the next link to the same screen is another one. */
export const openingOf = ({ key, params }: { key: string; params?: object }) => `${key} ${numberOf(params)}`;

/** A screen that has changed its own parameters is still opened as it was. */
export function keepOpening(before: object | undefined, after: object | undefined) {
  if (after) numbers.set(after, numberOf(before));
}

/**
 * The opening of the screen around the caller. As the key of its content it lets that begin anew with each link, even the
 * same one again.
 */
export function useOpening() {
  const route = useContext(NavigationRouteContext);
  return route && openingOf(route);
}
