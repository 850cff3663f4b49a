/**
 * The time, as the app sees it. Everything that compares, stamps or shows the current time takes it from here,
 * so that a test can move the clock. `dayjs(now())` where a date is needed.
 */
let offset = 0;

export const now = () => Date.now() + offset;

export const moveClock = (milliseconds: number) => {
  offset = milliseconds;
};
