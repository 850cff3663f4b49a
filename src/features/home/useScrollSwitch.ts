import { useEffect, useRef, useState } from 'react';

/**
 * Stops the home from scrolling while a section drags something. If the section never ends that, the home frees itself.
 */
export function useScrollSwitch() {
  const [isOn, setIsOn] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const toggleScroll = (next: boolean) => {
    clearTimeout(timer.current);
    if (!next) setIsOn(false);
    timer.current = setTimeout(() => setIsOn(true), next ? 700 : 5000);
  };
  return [isOn, toggleScroll] as const;
}
