/** Just less than the splash stays in any case, so that a back-end that is silent costs a start nothing. */
const LONGEST_WAIT = 2500;

/** How long the start waits for the back-end before the app opens on what it holds. */
export const patience = () => new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT));
