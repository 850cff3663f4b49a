/**
 * The time, as the app sees it. Everything that compares, stamps or shows the current time takes it from here,
 * so that a test can move the clock. `dayjs(now())` where a date is needed.
 */
let offset = 0;

export const now = () => Date.now() + offset;

/** Today's first millisecond, on the phone's own clock. */
export const dayStart = () => new Date(now()).setHours(0, 0, 0, 0);

export const moveClock = (milliseconds: number) => {
  offset = milliseconds;
};
