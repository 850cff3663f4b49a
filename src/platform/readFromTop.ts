import { AccessibilityInfo, type HostInstance } from 'react-native';
import { placeIn } from './reader';

type Element = HostInstance['children'][number];

/** By then, what a sheet has covered can be read again. */
const TRY_EVERY = 150;
const TRIES = 20;

let timer: ReturnType<typeof setTimeout> | undefined;

/** The first text in it, in the order in which it is read. */
function firstText(element: Element): Element | undefined {
  if (element.nodeName === 'RN:Paragraph') return element.textContent ? element : undefined;
  for (const child of element.children) {
    const found = firstText(child);
    if (found) return found;
  }
  return undefined;
}

/**
 * To be called when another screen or sheet has come to the front. A phone's screen reader goes to a new screen by
 * itself, but not to a sheet, which is a part of the same window: it goes on at that one's first text. What had been
 * covered is read from where the reader was.
 */
export function readFromTop(sheet?: HostInstance | null, tries = TRIES) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const next = placeIn(sheet) ?? (sheet && firstText(sheet));
    if (next) AccessibilityInfo.sendAccessibilityEvent(next as HostInstance, 'focus');
    else if (sheet && tries > 0) readFromTop(sheet, tries - 1);
  }, TRY_EVERY);
}
