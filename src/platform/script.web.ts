import { linkArrival, phone, widgetTap } from './browserPhone';
import { refreshable } from './refreshable';
import type { ScriptParts } from './script';
import { events } from './services';

/** Does what only a phone can, for the browser tests and the browser's console. */
export interface Script extends ScriptParts {
  /** Hands the app a deep link. */
  link: (url: string) => void;
  /** A tap on the home-screen widget. */
  widget: (action: string) => void;
  /** Pulls down the list in front; false when there is none. */
  refresh: () => boolean;
  /** The events logged at the analytics services, in order. */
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
