/** A phone's screen reader goes to a new screen by itself. */
export const readFromTop = () => undefined;
