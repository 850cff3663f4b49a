import { goBack, pressEscape } from './back';

/**
 * The browser's Back button is the phone's back button. It can only be noticed by leaving a history entry, so a few
 * spare ones, all of the same address, lie ahead of the page's first. Browsers skip entries that a page adds without
 * being touched; hence they are refilled at a tap or a key, and there is more than one.
 */
const SPARE = 5;

const spareLeft = () => Number((window.history.state as { spare?: number } | null)?.spare ?? 0);

function refill() {
  for (let next = spareLeft() + 1; next <= SPARE; next += 1) window.history.pushState({ spare: next }, '');
}

/** Goes back out of the page, past the spare entries. */
export const exitApp = () => window.history.go(-spareLeft() - 1);

export function listenToBackButton() {
  let spare = spareLeft();
  const onPopState = () => {
    const isForward = spareLeft() > spare;
    spare = spareLeft();
    if (!isForward && !goBack()) exitApp();
  };
  const onKey = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && pressEscape()) event.preventDefault();
    else onTouch();
  };
  const onTouch = () => {
    refill();
    spare = spareLeft();
  };
  // Not at once: this is slow, and the first screen is being drawn.
  const firstRefill = setTimeout(onTouch, 1500);
  window.addEventListener('popstate', onPopState);
  window.addEventListener('pointerup', onTouch);
  // Before the text fields see the key: they keep it to themselves.
  window.addEventListener('keydown', onKey, true);
  return () => {
    clearTimeout(firstRefill);
    window.removeEventListener('popstate', onPopState);
    window.removeEventListener('pointerup', onTouch);
    window.removeEventListener('keydown', onKey, true);
  };
}
