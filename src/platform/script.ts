/** What `src/app` hands over to the browser build's script. */
export interface ScriptParts {
  store: { getState: () => object; dispatch: (action: { type: string; payload?: unknown }) => unknown };
  open: (route: string, params?: object) => void;
  /** The route in front, with the screens inside it: "Dashboard/DashboardHome". */
  route: () => string;
  /** The phone's back button. */
  back: () => void;
}

/** Only the browser build can be scripted. */
export const connectScript = (_parts: ScriptParts) => undefined;
