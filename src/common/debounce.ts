/**
 * Runs `run` with the arguments of the last call, `wait` ms after it. Make it once for a screen, in `useState(() => …)`.
 * A call that still waits runs after the screen has closed, too.
 */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), wait);
  };
}
