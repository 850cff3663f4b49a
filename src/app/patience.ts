/**
 * In milliseconds. A little less than the splash stays in any case, so that a silent back-end doesn't delay the start.
 */
const LONGEST_WAIT = 2500;

/** How long the start waits for the back-end before the app opens with the saved data. */
export const patience = () => new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT));
