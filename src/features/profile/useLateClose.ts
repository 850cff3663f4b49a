import { useEffect, useRef } from 'react';

/** For a sheet that closes itself after a wait: once it has gone, it must not close the next one. */
export function useLateClose(close: () => void) {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => {
    if (isOpen.current) close();
  };
}
