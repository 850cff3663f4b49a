/**
 * Runs `run` with the arguments of the last call, once `wait` ms have passed without another call. With `immediate` it
 * runs at the first call instead, and ignores the others until `wait` ms have passed without one. Make it once for each
 * screen, in `useState(() => …)`. A waiting call runs even if the screen has closed.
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
