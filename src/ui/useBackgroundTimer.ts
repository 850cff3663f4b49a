import { useEffect, useRef, useState } from 'react';
import { now } from '@/common/clock';
import { appState } from '@/platform/appState';

/**
 * Counts whole seconds down to 0 (with another mode: up), and keeps counting right while the app is in the background,
 * whether or not the phone lets timers run there: what was missed is taken off in one piece on the return.
 * The second value restarts the count.
 */
export function useBackgroundTimer(start: number, mode = 'decremental') {
  const [value, setValue] = useState(start);
  const leftAt = useRef(0);

  const pass = (seconds: number) =>
    setValue((latest) => Math.max(0, mode === 'decremental' ? latest - seconds : latest + seconds));

  useEffect(() => {
    if (value === 0) return;
    const tick = setInterval(() => {
      if (!leftAt.current) pass(1);
    }, 1000);
    return () => clearInterval(tick);
  }, [value]);

  useEffect(() => {
    const onChange = () => {
      const state = appState.current();
      if (state === 'background' && !leftAt.current) leftAt.current = now();
      if (state === 'active' && leftAt.current) {
        pass(Math.round((now() - leftAt.current) / 1000));
        leftAt.current = 0;
      }
    };
    onChange();
    return appState.onChange(onChange);
  }, []);

  const restart = (seconds: number) => {
    if (leftAt.current) leftAt.current = now();
    setValue(seconds);
  };

  return [value, restart] as const;
}
