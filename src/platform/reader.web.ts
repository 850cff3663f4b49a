/** A browser's screen reader says by itself what has the role "alert", and `Inert` gives it the focus back. */
export const speak = () => undefined;
export const keepPlace = () => undefined;
export const placeToReturn = () => () => undefined;
