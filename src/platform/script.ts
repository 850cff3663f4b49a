/** What the rooms above hand over to the browser build's script. */
export interface ScriptParts {
  store: unknown;
  open: (route: string, params?: object) => void;
  /** The phone's back button. */
  back: () => void;
}

/** Only the browser build can be scripted. */
export const connectScript = (_parts: ScriptParts) => undefined;
