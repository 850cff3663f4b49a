/** A phone runs the app only once. */
export const followOtherTabs = (_token: () => string) => undefined;
