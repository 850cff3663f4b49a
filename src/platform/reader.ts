import { AccessibilityInfo, type HostInstance } from 'react-native';
import { now } from '@/common/clock';

/** Has the phone's screen reader say what has just appeared, after what it is saying. */
export const speak = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** What opens longer after a press than this was not opened by it. */
const OPENS_WITHIN = 1000;
/** Until then, what a sheet has covered can be read again. */
const UNCOVERED_AFTER = 150;

let pressed: { element: HostInstance | undefined; at: number } | undefined;

/** To be told by whatever is pressed, so that the reader can come back to it. */
export const keepPlace = (element: HostInstance | undefined) => {
  pressed = { element, at: now() };
};

/** Gives the function that leads the reader back to the button that has just been pressed. */
export function placeToReturn() {
  const place = pressed && now() - pressed.at < OPENS_WITHIN ? pressed.element : undefined;
  return () => {
    if (!place) return;
    setTimeout(() => place.isConnected && AccessibilityInfo.sendAccessibilityEvent(place, 'focus'), UNCOVERED_AFTER);
  };
}
