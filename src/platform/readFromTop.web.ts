const TOPS = 'main, [role="dialog"], [role="alertdialog"], [role="menu"], h1, [role="heading"]';
/** Texts, and buttons: a sheet that shows a web page has only a button to close it. */
const TEXTS = '[dir="auto"], button';
/** Everything but fields, which would open the keyboard. */
const CONTROLS = 'button, a[href], [tabindex="0"]:not(input, textarea)';
const TRY_EVERY = 150;
const TRIES = 20;

let timer: ReturnType<typeof setTimeout> | undefined;

/** The last element with the focus, and its place in the page. The range stays there when the element is removed. */
let last: { element: HTMLElement; place: Range } | undefined;
/** The controls that opened the present screens and sheets, in their order. */
let pressed: HTMLElement[] = [];

const canBeRead = (element: HTMLElement) =>
  element.checkVisibility() && !element.closest('[inert], [aria-hidden="true"]');

const readable = (selector: string, within: ParentNode = document) =>
  [...within.querySelectorAll<HTMLElement>(selector)].filter(canBeRead);

const hasWords = (element: HTMLElement) => Boolean(element.ariaLabel || element.textContent);

const isAnyFocused = () => {
  const focused = document.activeElement;
  return focused instanceof HTMLElement && focused !== document.body && canBeRead(focused);
};

/** The next control after this place, or else the one before, in the nearest element that has any. */
function findBeside(place: Range) {
  for (let around: Node | null = place.startContainer; around instanceof Element; around = around.parentNode) {
    const controls = readable(CONTROLS, around);
    const next = controls.find((control) => place.comparePoint(control, 0) > 0) ?? controls.at(-1);
    if (next) return next;
  }
}

/** Without a heading anywhere, the first text within `untitled`. */
function findNext(untitled: ParentNode | null | undefined) {
  const top = readable(TOPS).find(hasWords) ?? (untitled ? readable(TEXTS, untitled).find(hasWords) : undefined);
  // If the heading before the lost focus is still there, only a part of the page has gone.
  if (last && top && last.place.comparePoint(top, 0) < 0) return findBeside(last.place) ?? top;
  const at = pressed.findLastIndex(canBeRead);
  return at < 0 ? top : pressed.splice(at)[0];
}

function readOn(sheet?: HTMLElement | null, tries = TRIES) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    if (isAnyFocused()) return;
    // A page may have no heading until its data has loaded.
    const next = findNext(sheet ?? (tries > 0 ? null : document));
    if (next) {
      if (next.tabIndex < 0) {
        next.tabIndex = -1;
        next.style.outline = 'none';
      }
      next.focus({ preventScroll: true });
    } else if (tries > 0) readOn(sheet, tries - 1);
  }, TRY_EVERY);
}

/**
 * Call it when another screen or sheet has come to the front. The element with the focus is gone then, and a browser's
 * screen reader would say nothing. The focus goes to the control that the user pressed there before, or else to the
 * heading or the labelled page or sheet, or else to the first text of a sheet. A field that takes the focus itself
 * keeps it.
 */
export function readFromTop(sheet?: HTMLElement | null) {
  if (!isAnyFocused()) {
    if (last?.element.isConnected && last.element.matches(CONTROLS)) {
      pressed = [...pressed.filter(({ isConnected }) => isConnected), last.element];
    }
    last = undefined;
  }
  readOn(sheet);
}

addEventListener('focusin', ({ target }) => {
  const element = target as HTMLElement;
  const place = document.createRange();
  place.selectNode(element);
  last = { element, place };
});

// A pressed control may remove itself from the page. The focus then goes to a control beside its place.
new MutationObserver(() => {
  if (last && !last.element.isConnected && document.activeElement === document.body) readOn();
}).observe(document, { childList: true, subtree: true });
