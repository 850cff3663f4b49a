const TOPS = 'main, [role="dialog"], [role="alertdialog"], [role="menu"], h1, [role="heading"]';
/** Every text that stands by itself, and the way out of a sheet that shows a web page. */
const TEXTS = '[dir="auto"], button';
/** What can be pressed. A field would open the keyboard. */
const CONTROLS = 'button, a[href], [tabindex="0"]:not(input, textarea)';
const TRY_EVERY = 150;
const TRIES = 20;

let timer: ReturnType<typeof setTimeout> | undefined;

/** What had the focus last, and where: the browser keeps the range in that place when the element is taken out. */
let last: { element: HTMLElement; place: Range } | undefined;
/** What was pressed on what lies beneath. */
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

/** The next control of what was around it, else the one before. */
function findBeside(place: Range) {
  for (let around: Node | null = place.startContainer; around instanceof Element; around = around.parentNode) {
    const controls = readable(CONTROLS, around);
    const next = controls.find((control) => place.comparePoint(control, 0) > 0) ?? controls.at(-1);
    if (next) return next;
  }
}

/** Of what has no heading it takes the first text within `untitled`. */
function findNext(untitled: ParentNode | null | undefined) {
  const top = readable(TOPS).find(hasWords) ?? (untitled ? readable(TEXTS, untitled).find(hasWords) : undefined);
  // Where its heading has gone as well, the whole page is another one.
  if (last && top && last.place.comparePoint(top, 0) < 0) return findBeside(last.place) ?? top;
  const at = pressed.findLastIndex(canBeRead);
  return at < 0 ? top : pressed.splice(at)[0];
}

function readOn(sheet?: HTMLElement | null, tries = TRIES) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    if (isAnyFocused()) return;
    // The heading of a page may come with its data.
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
 * To be called when another screen or sheet has come to the front. What had the focus is gone with the last one, and a
 * browser's screen reader would say nothing: it goes on at what was pressed there before, at the new one's heading, at
 * the whole where a page names itself, or at a sheet's first text where it has neither, unless a field there takes the
 * focus.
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

// What is pressed may take itself out of the page: it goes on at what stands there then.
new MutationObserver(() => {
  if (last && !last.element.isConnected && document.activeElement === document.body) readOn();
}).observe(document, { childList: true, subtree: true });
