const TOPS = '[role="dialog"], [role="alertdialog"], [role="menu"], h1, [role="heading"]';
const TRY_EVERY = 150;
const TRIES = 20;

let timer: ReturnType<typeof setTimeout> | undefined;

const canBeRead = (element: HTMLElement) =>
  element.checkVisibility() && !element.closest('[inert], [aria-hidden="true"]');

/**
 * To be called when another screen or sheet has come to the front. What had the focus is gone with the last one, and a
 * browser's screen reader would say nothing: it goes on at the new one's heading, unless a field there takes the focus.
 */
export function readFromTop(_sheet?: unknown, tries = TRIES) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const focused = document.activeElement;
    if (focused instanceof HTMLElement && focused !== document.body && canBeRead(focused)) return;
    const top = [...document.querySelectorAll<HTMLElement>(TOPS)].find(canBeRead);
    if (top) {
      top.tabIndex = -1;
      top.style.outline = 'none';
      top.focus({ preventScroll: true });
    } else if (tries > 0) readFromTop(undefined, tries - 1);
  }, TRY_EVERY);
}
