/** Whatever a screen asks for while it is being drawn waits until it stands. */
export const nextTurn = () => new Promise<void>((resolve) => setTimeout(resolve));
