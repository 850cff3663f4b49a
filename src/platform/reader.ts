import { AccessibilityInfo, type GestureResponderEvent, type HostInstance } from 'react-native';
import { now } from '@/common/clock';

/** Has the phone's screen reader say what has just appeared, after what it is saying. */
export const speak = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** What a browser's reader is told of a control, a step or a field, and React Native doesn't know. */
export interface BrowserState {
  'aria-pressed'?: boolean;
  'aria-current'?: 'step' | false;
  'aria-invalid'?: boolean;
}

/** The same for a phone's reader, to be handed on before the given props. */
export const phoneState = ({
  'aria-pressed': isPressed,
  'aria-current': current,
  'aria-invalid': isInvalid,
}: BrowserState) => ({
  'aria-selected': isPressed ?? (current && true),
  accessibilityHint: isInvalid ? 'Invalid entry' : undefined,
});

/** A phone's reader stays on a button that rests. */
export const keepFocus = () => undefined;

/** What opens longer after a press than this was not opened by it. */
const OPENS_WITHIN = 1000;

interface Place {
  element: HostInstance | undefined;
  at: number;
  /** What has opened the sheet in which it lies, as a menu that is gone by now. */
  before: Place | undefined;
}

interface Sheet {
  opener: Place | undefined;
}

let pressed: Place | undefined;
/** The open ones, the front one last. One may close before a sheet that it has opened. */
let sheets: Sheet[] = [];
/** What has opened the sheet that was closed last, until the reader has gone on. */
let left: Place | undefined;

/** To be told by whatever is pressed, so that the reader can come back to it. */
export const keepPlace = (target?: GestureResponderEvent['currentTarget']) => {
  const element = typeof target === 'object' ? target : undefined;
  pressed = { element, at: now(), before: sheets.at(-1)?.opener };
};

/** To be called when a sheet opens. Gives what is to be called when it closes. */
export function placeToReturn() {
  const sheet = { opener: pressed && now() - pressed.at < OPENS_WITHIN ? pressed : undefined };
  sheets.push(sheet);
  return () => {
    sheets = sheets.filter((other) => other !== sheet);
    left = sheet.opener;
  };
}

/** To be called when another screen has come to the front: it is read from its own beginning. */
export const forgetPlace = () => {
  left = undefined;
};

/** Where the reader has to go on after a sheet has closed, if that lies in what has come to the front. Asked once. */
export function placeIn(front: HostInstance | null | undefined) {
  let place = left;
  left = undefined;
  while (place && !(place.element?.isConnected && (!front || front.contains(place.element)))) place = place.before;
  return place?.element;
}
