import { useEffect, useRef, useState } from 'react';

/** Holds the home still while a section drags something. It comes free by itself, should the section never say so. */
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
