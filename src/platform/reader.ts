import { AccessibilityInfo, type GestureResponderEvent, type HostInstance } from 'react-native';
import { now } from '@/common/clock';

/** Has the phone's screen reader say a text that has just appeared, once it has finished its sentence. */
export const speak = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** States of a control, a step or a field that a browser's screen reader knows, and React Native doesn't. */
export interface BrowserState {
  'aria-pressed'?: boolean;
  'aria-current'?: 'step' | false;
  'aria-invalid'?: boolean;
}

/** The same states for a phone's screen reader. Spread them before the component's own props. */
export const phoneState = ({
  'aria-pressed': isPressed,
  'aria-current': current,
  'aria-invalid': isInvalid,
}: BrowserState) => ({
  'aria-selected': isPressed ?? (current && true),
  accessibilityHint: isInvalid ? 'Invalid entry' : undefined,
});

/** A phone's screen reader stays on a disabled button. */
export const keepFocus = () => undefined;

/** In milliseconds: a sheet that opens later than this after a press wasn't opened by that press. */
const OPENS_WITHIN = 1000;

interface Place {
  element: HostInstance | undefined;
  at: number;
  /** The control that opened the sheet around this one. The sheet may be gone by now, as a menu is. */
  before: Place | undefined;
}

interface Sheet {
  opener: Place | undefined;
}

let pressed: Place | undefined;
/** The open sheets, the front one last. A sheet may close before another one that it has opened. */
let sheets: Sheet[] = [];
/** The control that opened the sheet that was closed last, until the screen reader has returned to it. */
let left: Place | undefined;

/** Call it with each pressed control, so that the screen reader can return to it. */
export const keepPlace = (target?: GestureResponderEvent['currentTarget']) => {
  const element = typeof target === 'object' ? target : undefined;
  pressed = { element, at: now(), before: sheets.at(-1)?.opener };
};

/** Call it when a sheet opens, and the returned function when the sheet closes. */
export function placeToReturn() {
  const sheet = { opener: pressed && now() - pressed.at < OPENS_WITHIN ? pressed : undefined };
  sheets.push(sheet);
  return () => {
    sheets = sheets.filter((other) => other !== sheet);
    left = sheet.opener;
  };
}

/** Call it when another screen has come to the front: that screen is read from its top. */
export const forgetPlace = () => {
  left = undefined;
};

/** The control within `front` to which the screen reader returns after a sheet has closed. Gives it only once. */
export function placeIn(front: HostInstance | null | undefined) {
  let place = left;
  left = undefined;
  while (place && !(place.element?.isConnected && (!front || front.contains(place.element)))) place = place.before;
  return place?.element;
}
