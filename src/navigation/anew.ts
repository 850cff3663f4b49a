/**
 * As a route's `getId`: `navigate` never goes back to the route, but opens it above the present screen. For a page whose
 * subject lies in the store, where the next one takes its place, and for a page that others only open and leave.
 */
export const anew = () => undefined;
