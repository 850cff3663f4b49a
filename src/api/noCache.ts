/** Phones keep no answers. */
export const noCache = {};
