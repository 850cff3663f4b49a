/** Without this, the second of two equal requests waits for the first answer, which the browser hopes to reuse. */
export const noCache = { 'Cache-Control': 'no-cache' };
