/** In seconds. */
const shortest = 1;
const longest = 3600;

/**
 * The server's period for a poll, in seconds, kept within the limits above. A fraction of a second would send requests
 * without a pause. So would a month, because no timer can be set that long.
 */
export function givenPeriod(seconds: number | null | undefined, usual: number) {
  const given = Number(seconds);
  return given > 0 ? Math.min(longest, Math.max(shortest, given)) : usual;
}
