import { AccessibilityInfo, type HostInstance } from 'react-native';

type Element = HostInstance['children'][number];

const TRY_EVERY = 150;
const TRIES = 20;

let timer: ReturnType<typeof setTimeout> | undefined;

/** The first text in it, in the order in which it is read. */
function firstText(element: Element): Element | undefined {
  if (element.nodeName === 'RN:Paragraph') return element;
  for (const child of element.children) {
    const found = firstText(child);
    if (found) return found;
  }
  return undefined;
}

/**
 * To be called when another screen or sheet has come to the front. A phone's screen reader goes to a new screen by
 * itself, but not to a sheet, which is a part of the same window: it goes on at that one's first text.
 */
export function readFromTop(sheet?: HostInstance | null, tries = TRIES) {
  clearTimeout(timer);
  if (!sheet) return;
  timer = setTimeout(() => {
    const text = firstText(sheet);
    if (text) AccessibilityInfo.sendAccessibilityEvent(text as HostInstance, 'focus');
    else if (tries > 0) readFromTop(sheet, tries - 1);
  }, TRY_EVERY);
}
