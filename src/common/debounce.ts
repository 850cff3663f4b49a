/**
 * Runs `run` with the arguments of the last call, `wait` ms after it; with `immediate` at the first call of a burst instead,
 * and not again before `wait` ms have passed without one. Make it once for a screen, in `useState(() => …)`.
 * A call that still waits runs after the screen has closed, too.
 */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, wait: number, immediate = false) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    const isFirst = timer === undefined;
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
      if (!immediate) run(...args);
    }, wait);
    if (immediate && isFirst) run(...args);
  };
}
