/**
 * As a route's `getId`: `navigate` never goes back to the route, but opens it above the present screen, unless that is the
 * same page. For a page whose subject lies in the store, where the next one takes its place, and for a page that others only
 * open and leave. A caller that means to go back says so: `navigate(name, params, { pop: true })`.
 */
export const anew = () => undefined;
