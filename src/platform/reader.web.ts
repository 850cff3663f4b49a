/** A browser's screen reader says texts with the role "alert" by itself, and `Inert` brings the focus back. */
export const speak = () => undefined;
export const phoneState = () => undefined;
export const placeToReturn = () => () => undefined;
export const forgetPlace = () => undefined;

let pressed: Element | undefined;

/** Call it with each pressed control. */
export const keepPlace = (element: Element | undefined) => {
  pressed = element;
};

/**
 * A pressed button loses the focus while it is disabled. The returned function brings it back, unless it has moved on.
 */
export function keepFocus() {
  const button = pressed;
  if (!(button instanceof HTMLButtonElement && button.disabled)) return;
  return () => {
    if (document.activeElement === document.body) button.focus({ preventScroll: true });
  };
}
