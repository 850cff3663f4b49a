/** Resolves after the present drawing, so that a screen is drawn before its loads begin. */
export const nextTurn = () => new Promise<void>((resolve) => setTimeout(resolve));
