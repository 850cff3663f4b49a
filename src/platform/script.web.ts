import { linkArrival, phone, widgetTap } from './browserPhone';
import { refreshable } from './refreshable';
import type { ScriptParts } from './script';
import { events } from './services';

/** How the browser tests, and whoever tries the app in a browser's console, do what only a phone can. */
export interface Script extends ScriptParts {
  /** Hands the app a deep link. */
  link: (url: string) => void;
  /** A tap on the home-screen widget. */
  widget: (action: string) => void;
  /** Pulls down the list in front; false when there is none. */
  refresh: () => boolean;
  /** What the analytics services were told, in order. */
  events: typeof events;
  device: typeof phone;
}

declare global {
  interface Window {
    vantiro: Script;
  }
}

export function connectScript(parts: ScriptParts) {
  window.vantiro = {
    ...parts,
    link: linkArrival.send,
    widget: widgetTap.send,
    refresh: refreshable.refresh,
    events,
    device: phone,
  };
}
