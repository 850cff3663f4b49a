const TOPS = 'main, [role="dialog"], [role="alertdialog"], [role="menu"], h1, [role="heading"]';
/** Every text that stands by itself, and the way out of a sheet that shows a web page. */
const TEXTS = '[dir="auto"], button';
const TRY_EVERY = 150;
const TRIES = 20;

let timer: ReturnType<typeof setTimeout> | undefined;

const canBeRead = (element: HTMLElement) =>
  element.checkVisibility() && !element.closest('[inert], [aria-hidden="true"]');

/**
 * To be called when another screen or sheet has come to the front. What had the focus is gone with the last one, and a
 * browser's screen reader would say nothing: it goes on at the new one's heading, at the whole where a page
 * names itself, or at a sheet's first text where it has neither, unless a field there takes the focus.
 */
export function readFromTop(sheet?: HTMLElement | null, tries = TRIES) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const focused = document.activeElement;
    if (focused instanceof HTMLElement && focused !== document.body && canBeRead(focused)) return;
    const top =
      [...document.querySelectorAll<HTMLElement>(TOPS)].find(canBeRead) ??
      [...(sheet?.querySelectorAll<HTMLElement>(TEXTS) ?? [])].find(
        (text) => (text.textContent || text.ariaLabel) && canBeRead(text),
      );
    if (top) {
      if (top.tabIndex < 0) {
        top.tabIndex = -1;
        top.style.outline = 'none';
      }
      top.focus({ preventScroll: true });
    } else if (tries > 0) readFromTop(sheet, tries - 1);
  }, TRY_EVERY);
}
