/** A browser's screen reader says by itself what has the role "alert", and `Inert` gives it the focus back. */
export const speak = () => undefined;
export const phoneState = () => undefined;
export const placeToReturn = () => () => undefined;
export const forgetPlace = () => undefined;

let pressed: Element | undefined;

/** To be told by whatever is pressed. */
export const keepPlace = (element: Element | undefined) => {
  pressed = element;
};

/** A pressed button that rests loses the focus. Gives the function that brings it back, unless the user has gone on. */
export function keepFocus() {
  const button = pressed;
  if (!(button instanceof HTMLButtonElement && button.disabled)) return;
  return () => {
    if (document.activeElement === document.body) button.focus({ preventScroll: true });
  };
}
