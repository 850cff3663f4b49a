import { goBack, pressEscape } from './back';

/**
 * The browser's Back button is the phone's back button. A page only notices it when the browser leaves a history entry, so
 * the page adds some spare entries with its own address. Browsers skip entries that were added without a touch, so every tap
 * or key adds the missing ones.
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
  // Not at once: adding entries is slow, and the first screen is being drawn.
  const firstRefill = setTimeout(onTouch, 1500);
  window.addEventListener('popstate', onPopState);
  window.addEventListener('pointerup', onTouch);
  // In the capture phase, because text fields stop the event.
  window.addEventListener('keydown', onKey, true);
  return () => {
    clearTimeout(firstRefill);
    window.removeEventListener('popstate', onPopState);
    window.removeEventListener('pointerup', onTouch);
    window.removeEventListener('keydown', onKey, true);
  };
}
