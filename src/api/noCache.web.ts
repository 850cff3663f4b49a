/** A browser would let the second of two equal requests wait for the first answer, in case it may keep that. */
export const noCache = { 'Cache-Control': 'no-cache' };
