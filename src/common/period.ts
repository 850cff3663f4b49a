/** In seconds. */
const shortest = 1;
const longest = 3600;

/**
 * The seconds that the server names for something that repeats. A fraction would ask it without a pause, and so would
 * a month, which no timer can count.
 */
export function givenPeriod(seconds: number | null | undefined, usual: number) {
  const given = Number(seconds);
  return given > 0 ? Math.min(longest, Math.max(shortest, given)) : usual;
}
